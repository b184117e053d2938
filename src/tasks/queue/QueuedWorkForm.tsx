import type { ReactElement } from 'react';

import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import { ReportBirthForm } from '#/breeding/birth/ReportBirthForm';
import { PregnancyCheckForm } from '#/breeding/checks/PregnancyCheckForm';
import { ScheduleBreedForm } from '#/breeding/schedule/ScheduleBreedForm';
import { OFFLINETYPE, type OfflineQueueJob, type OfflineWork } from '#/offline/OfflineQueueJob';
import { ownJobs } from '#/offline/unsentJobs';
import { CorrectedJob } from '#/offline/useSaveOrQueue';
import { ActionCreators } from '#/state/ActionCreators';
import { useAppDispatch } from '#/state/store';
import { planOf } from '#/tasks/doing/workOf';
import { TaskForm } from '#/tasks/form/TaskForm';

type Steps = {
  afterSave: () => void;
  /** A task whose birth was saved is done. */
  closeTask: (task: Task) => Promise<unknown>;
  closeModal: () => void;
};

/** The form of each kind of work, with what was entered. The others have nothing to enter. */
const forms: {
  [Type in OFFLINETYPE]?: (task: Task, work: OfflineWork[Type], steps: Steps) => ReactElement;
} = {
  'Edit task': (task, { edit }, { afterSave, closeModal }) => (
    <TaskForm
      afterSave={afterSave}
      closeModal={closeModal}
      task={editedTask(task, { from: {}, to: edit.to })}
    />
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
  'Schedule Breed': (task, _work, { afterSave, closeModal }) => (
    <ScheduleBreedForm
      isEdit
      afterMissed={afterSave}
      afterSave={afterSave}
      closeModal={closeModal}
      plan={planOf(task)}
      task={task}
    />
  ),
  'Litter Born': (task, report, { afterSave, closeTask, closeModal }) => (
    <ReportBirthForm
      afterMissed={afterSave}
      afterSave={async (done) => {
        if (done) await closeTask(done);
        afterSave();
      }}
      breedPlanId={report.breedplan}
      closeModal={closeModal}
      start={report}
      task={task ?? undefined}
    />
  ),
};

export function hasForm({ type, extra }: OfflineQueueJob): boolean {
  if (!extra) return type === OFFLINETYPE.LITTERBORN;
  return type in forms && (type !== OFFLINETYPE.SCHEDULEBREED || planOf(extra) !== undefined);
}

/** Opens work that waits in the queue, to be corrected and sent again: what is saved takes its place. */
export function QueuedWorkForm<Type extends OFFLINETYPE>({
  job: { uuid, type, extra, params },
  ...steps
}: Omit<Steps, 'closeTask'> & { job: OfflineQueueJob<Type> }) {
  const dispatch = useAppDispatch();
  async function closeTask(task: Task) {
    const jobs = await ownJobs();
    // Mostly that follows the birth already. A form that was closed before it was refused has not come that far.
    const isFollowing = jobs.some((job) => job.type === OFFLINETYPE.TASKDONE && job.id === task.id);
    if (!isFollowing) await dispatch(ActionCreators.task_done_db(task, task.closed));
  }
  // Only a birth can do without a task.
  const form = forms[type]?.(extra as Task, params, { ...steps, closeTask });
  return <CorrectedJob value={uuid}>{form}</CorrectedJob>;
}
