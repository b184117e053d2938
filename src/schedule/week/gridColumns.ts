import type { Id } from '#/api/records';
import type { ScheduleWeekEntry } from '#/api/tasks/ScheduleWeekEntry';
import type { Task, TaskSubject } from '#/api/tasks/Task';
import type { TaskSubjects } from '#/tasks/taskFacts';

import type { GridLists } from './gridSource';

/** The tasks of one subject, week by week. */
export type ScheduleColumn = {
  id: Id;
  type: TaskSubject;
  /** What the user calls the subject; may be empty. */
  name: string;
  subjects: TaskSubjects;
  entries: ScheduleWeekEntry[];
};

/** The grid's answer has its tasks only in short: whose they are is known from where they stand. */
function entriesOf(entries: ScheduleWeekEntry[], subject: Pick<Task, 'breeders' | 'litters'>) {
  return entries
    .filter(({ count }) => count)
    .map((entry) => (entry.event ? { ...entry, event: { ...entry.event, ...subject } } : entry));
}

/** The user's own tasks, then each breeder's, then each litter's; a subject without tasks has no column. */
export function gridColumns({ general, breeders, litters }: GridLists): ScheduleColumn[] {
  const columns: ScheduleColumn[] = [
    { id: 'GeneralEvents', type: 'general', name: 'G', subjects: {}, entries: entriesOf(general ?? [], {}) },
    ...(breeders ?? []).map(({ events = [], ...breeder }): ScheduleColumn => ({
      id: breeder.id,
      type: 'breeder',
      name: breeder.tattoo ?? '',
      subjects: { breeder },
      entries: entriesOf(events, { breeders: [breeder] }),
    })),
    ...(litters ?? []).map(({ events = [], ...litter }): ScheduleColumn => ({
      id: litter.id,
      type: 'litter',
      name: String(litter.given_id ?? ''),
      subjects: { litter },
      entries: entriesOf(events, { litters: [litter] }),
    })),
  ];
  return columns.filter(({ entries }) => entries.length > 0);
}
