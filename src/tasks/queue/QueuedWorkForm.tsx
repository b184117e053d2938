import type { ReactElement } from 'react';

import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import { ReportBirthForm } from '#/breeding/birth/ReportBirthForm';
import { PregnancyCheckForm } from '#/breeding/checks/PregnancyCheckForm';
import { ScheduleBreedForm } from '#/breeding/schedule/ScheduleBreedForm';
import { dayText, readDay } from '#/core/dates/Day';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from '#/offline/OfflineQueueJob';
import { planOf } from '#/tasks/doing/workOf';
import { TaskForm } from '#/tasks/form/TaskForm';

type Steps = { afterSave: () => void; closeModal: () => void };

/** The form of each kind of work, with what was entered. The others have nothing to enter. */
const forms: {
  [Type in OFFLINETYPE]?: (task: Task, work: OfflineWork[Type], steps: Steps) => ReactElement;
} = {
  'Edit task': (task, { edit }, steps) => (
    <TaskForm {...steps} task={editedTask(task, { from: {}, to: edit.to })} />
  ),
  'Pregnancy Check': (task, check, { afterSave, closeModal }) => (
    <PregnancyCheckForm
      afterMissed={afterSave}
      birthSave={afterSave}
      closeModal={closeModal}
      event={task}
      start={check}
    />
  ),
  'Schedule Breed': (task, { edit }, steps) => {
    const plan = planOf(task);
    const date = dayText(readDay(edit.to.date));
    return <ScheduleBreedForm {...steps} isEdit plan={plan && { ...plan, date }} task={task} />;
  },
  'Litter Born': (task, report, steps) => (
    <ReportBirthForm {...steps} breedPlanId={report.breedplan} start={report} task={task ?? undefined} />
  ),
};

export function hasForm({ type, extra }: OfflineQueueJob): boolean {
  if (!extra) return type === OFFLINETYPE.LITTERBORN;
  return type in forms && (type !== OFFLINETYPE.SCHEDULEBREED || planOf(extra) !== undefined);
}

/** Opens work that waits in the queue, to be corrected and sent again: what is saved takes its place. */
export function QueuedWorkForm<Type extends OFFLINETYPE>({
  job: { type, extra, params },
  ...steps
}: Steps & { job: OfflineQueueJob<Type> }) {
  // Only a birth can do without a task.
  return forms[type]?.(extra as Task, params, steps) ?? null;
}
