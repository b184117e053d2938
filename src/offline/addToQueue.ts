import type { Task } from '#/api/tasks/Task';
import { QUEUESTATUSENUM } from '#/core/enums/tasks';
import type { OFFLINETYPE, OfflineQueueJob, OfflineWork } from './OfflineQueueJob';
import { newerWork } from './newerWork';
import { changeQueueHistory, isDone } from './queueHistory';
import { isHere, workplace } from './workplace';

/**
 * Keeps the work of a task for the time when the server can be reached. Waiting work that it makes superfluous gives
 * way, and its place: what was done on the task afterwards still comes after it.
 */
export async function addToQueue<Type extends OFFLINETYPE>(
  url: string,
  type: Type,
  task: Task | null,
  work: OfflineWork[Type],
): Promise<void> {
  const place = await workplace();
  await changeQueueHistory((jobs) => {
    const unsent = jobs.filter((job) => !isDone(job) && (!place || isHere(job, place)));
    const { replaced, older, params } = newerWork(unsent, type, work);
    const added: OfflineQueueJob<Type> = {
      uuid: uuid(),
      id: task?.id ?? null,
      url,
      type,
      params,
      extra: task,
      attempt: 3,
      status: QUEUESTATUSENUM.PENDING,
      reason: '',
      ...place,
    };
    const others = jobs.filter((job) => job === older || !replaced.includes(job));
    return older ? others.map((job) => (job === older ? added : job)) : [...others, added];
  });
}

/** Version 4. The browser's own is missing from pages that came over plain HTTP. */
function uuid() {
  return 'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (letter) => {
    const digit = Math.floor(Math.random() * 16);
    return (letter === 'x' ? digit : (digit % 4) + 8).toString(16);
  });
}
