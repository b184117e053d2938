import type { Breeder } from '#/api/breeders/Breeder';
import type { Litter } from '#/api/litters/Litter';
import { litterLabel } from '#/api/litters/litterLabel';
import type { NewTask, Task, TaskSubject } from '#/api/tasks/Task';
import type { TaskEntries } from '#/api/tasks/TaskEntries';
import { type Day, readDay, thisDay } from '#/core/dates/Day';
import type { Edit } from '#/core/records/Edit';
import { RecurringTypes } from '#/ui/tables/taskChoices';
import { getTaskIcon, TaskIconsNew } from '#/ui/tables/taskIcons';
import { subjectOf } from '#/tasks/taskFacts';

/** What a task is about, as the form shows it. */
export type Subject = {
  id: number;
  label: string;
  holderName: string;
  /** How a task keeps it. */
  records: Pick<Task, 'breeders' | 'litters'>;
};

/** What the user enters into the task form. */
export type TaskEntry = {
  type: TaskSubject;
  subject: Subject | null;
  name: string;
  date: Day;
  recurring: number;
  notes: string;
  /** The class of the icon, once one is chosen. */
  icon?: string;
};

export const breederSubject = (breeder: Breeder): Subject => ({
  id: breeder.id,
  label: `${breeder.name} : ${breeder.tattoo ?? ''}`,
  holderName: breeder.name,
  records: { breeders: [breeder] },
});

export const litterSubject = (litter: Litter): Subject => ({
  id: litter.id,
  label: litterLabel(litter),
  holderName: litter.given_id,
  records: { litters: [litter] },
});

type Known = { task?: Task; breeder?: Breeder; litter?: Litter };

/** What the form starts with: the task, or a new one of the given breeder or litter. */
export function entryOf({ task, ...given }: Known): TaskEntry {
  const { breeder, litter } = task ? subjectOf(task) : given;
  return {
    type: task?.type ?? (breeder ? 'breeder' : litter ? 'litter' : 'general'),
    subject: breeder ? breederSubject(breeder) : litter ? litterSubject(litter) : null,
    name: task?.name ?? '',
    date: readDay(task?.date) ?? thisDay(),
    recurring: RecurringTypes.find(({ id }) => id === Number(task?.recurring))?.id ?? 1,
    notes: task?.notes ?? '',
    icon: getTaskIcon(TaskIconsNew, task?.icon)?.style,
  };
}

export const isNameMissing = ({ name }: TaskEntry) => !name.trim();
export const isSubjectMissing = ({ type, subject }: TaskEntry) => type !== 'general' && !subject;

/** The record that creates a task. */
export function newTaskOf({ type, subject, icon, ...entry }: TaskEntry): NewTask {
  const id = type === 'general' ? '' : (subject?.id ?? '');
  return {
    ...entry,
    type,
    icon: icon ?? TaskIconsNew[0]?.style,
    relation: { id: String(id) },
    type_id: id,
  };
}

/** The same as the screen of the dashboard sends it. */
export function newTaskOfScreen(entry: TaskEntry): NewTask {
  const { type, subject, recurring, notes } = entry;
  const id = type === 'general' ? '' : (subject?.id ?? '');
  const record = {
    ...newTaskOf(entry),
    id: '',
    recurring: String(recurring),
    notes: notes || undefined,
    relation: { id },
    type_changed: true,
    ...(type !== 'general' && {
      breed_id: type === 'breeder' ? id : null,
      litter_id: type === 'litter' ? id : null,
      holderName: subject?.holderName,
    }),
  };
  return record;
}

/** What the form can change, in the words in which a task keeps it. */
const entriesOf = ({ type, subject, name, date, recurring, notes, icon }: TaskEntry): TaskEntries => ({
  ...{ name, date, recurring, notes, icon },
  about: { type, id: subject?.id ?? '', name: subject?.holderName ?? '' },
});

/** What the user has done to a task in the form. */
export const editOf = (from: TaskEntry, to: TaskEntry): Edit<TaskEntries> => ({
  from: entriesOf(from),
  to: entriesOf(to),
});
