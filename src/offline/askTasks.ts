import type { Task } from '#/api/tasks/Task';
import type { Answer } from '#/core/requests/Answer';
import { withQueuedWork } from './withQueuedWork';

/** Applies the unsent work to the answer to a request for tasks, be it a whole list or one page. */
export async function askTasks<Data extends Task[] | { data?: Task[] }>(
  request: Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const answer = await request;
  const { data } = answer;
  if (Array.isArray(data)) return { ...answer, data: (await withQueuedWork(data)) as Data };
  return data?.data ? { ...answer, data: { ...data, data: await withQueuedWork(data.data) } } : answer;
}
