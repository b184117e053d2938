import { editedTask } from '#/api/tasks/editedTask';
import type { Task } from '#/api/tasks/Task';
import { OFFLINETYPE, type OfflineQueueJob } from './OfflineQueueJob';
import { unsentJobs } from './unsentJobs';

const isEdit = (job: OfflineQueueJob): job is OfflineQueueJob<'Edit task'> => job.type === OFFLINETYPE.EDIT;

/**
 * The server's tasks as they are with the work that it doesn't have yet: edits show, and what was done isn't offered as
 * open once more. A missed breeding takes its tasks along. A task whose work was refused is still to be done.
 */
export async function withWaitingWork<Row extends Task>(tasks: readonly Row[]): Promise<Row[]> {
  const jobs = await unsentJobs();
  if (!jobs.length) return tasks as Row[];
  const missedPlans = jobs.flatMap(({ type, params, attempt }) =>
    type === OFFLINETYPE.SCHEDULEBREEDMISSED && attempt === 3 ? String(params) : [],
  );
  return tasks.flatMap((task) => {
    if (task.breed_id && missedPlans.includes(String(task.breed_id))) return [];
    const own = jobs.filter(({ id }) => id === task.id);
    if (!own.every(isEdit) && !own.some(({ attempt }) => attempt < 3)) return [];
    return own
      .filter(isEdit)
      .reduce((row, { params }) => ({ ...row, ...editedTask(row, params.edit) }), task);
  });
}
