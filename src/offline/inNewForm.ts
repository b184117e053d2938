import type { Task } from '#/api/tasks/Task';
import { taskEntriesOf } from '#/api/tasks/taskEntriesOf';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';

/**
 * A job as this version knows it. Earlier ones kept an edited task whole, in a job of its own or with the "done" that
 * followed: nobody can tell any more what was touched in it, so all that the form shows counts.
 */
export function inNewForm(job: OfflineQueueJob): OfflineQueueJob[] {
  const params = job.params as Partial<Task> & { edit?: Partial<Task> };
  if (job.type === OFFLINETYPE.EDIT && !params.edit) return [editJob(job, params as Task)];
  if (job.type !== OFFLINETYPE.TASKDONE || !params.edit) return [job];
  const { edit, ...done } = params;
  const first = { ...editJob(job, edit as Task), uuid: `${job.uuid} edit` };
  return [first, { ...job, params: done as OfflineQueueJob<'Task Done'>['params'] }];
}

function editJob(job: OfflineQueueJob, task: Task): OfflineQueueJob<'Edit task'> {
  const { closed: _, ...entries } = taskEntriesOf(task);
  return {
    ...job,
    type: OFFLINETYPE.EDIT,
    params: { id: task.id, edit: { from: {}, to: entries } },
    extra: task,
  };
}
