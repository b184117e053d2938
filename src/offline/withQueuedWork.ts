import type { Task } from '#/api/tasks/Task';
import type { OFFLINETYPE, OfflineQueueJob } from './OfflineQueueJob';
import { hasFailed } from './queueHistory';
import { queueKinds } from './queueKinds';
import { unsentJobs } from './unsentJobs';

const leavesOpen = ({ type }: OfflineQueueJob) => queueKinds[type].shownAs !== undefined;

const shownWith = <Type extends OFFLINETYPE>(task: Task, { type, params }: OfflineQueueJob<Type>) =>
  queueKinds[type].shownAs?.(task, params) ?? task;

/**
 * The server's tasks with the unsent work applied: edits show, and tasks that were done, deleted or belong to a missed
 * breeding are left out. A task stays in the list when the server has refused what would end it (`attempt` below 3).
 */
export async function withQueuedWork<Row extends Task>(tasks: readonly Row[]): Promise<Row[]> {
  const jobs = await unsentJobs();
  if (!jobs.length) return tasks as Row[];
  const missedPlans = jobs.flatMap(({ type, params, attempt }) =>
    type === 'Schedule Breed Missed' && attempt === 3 ? String(params) : [],
  );
  return tasks.flatMap((task) => {
    if (task.breed_id && missedPlans.includes(String(task.breed_id))) return [];
    const own = jobs.filter(({ id }) => id === task.id);
    // Of each kind the newest counts: a refused job may have been entered anew.
    const endings = new Map(own.filter((job) => !leavesOpen(job)).map((job) => [job.type, job]));
    if (endings.size > 0 && ![...endings.values()].some(({ attempt }) => attempt < 3)) return [];
    return own
      .filter((job) => !hasFailed(job))
      .reduce((row, job) => ({ ...row, ...shownWith(row, job) }), task);
  });
}
