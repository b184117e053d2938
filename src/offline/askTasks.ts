import type { Task } from '#/api/tasks/Task';
import type { Answer } from '#/core/requests/Answer';
import { withWaitingWork } from './withWaitingWork';

/** Applies the unsent work to the answer to a request for tasks, be it a whole list or one page. */
export async function askTasks<Data extends Task[] | { data?: Task[] }>(
  request: Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const answer = await request;
  const { data } = answer;
  if (Array.isArray(data)) return { ...answer, data: (await withWaitingWork(data)) as Data };
  return data?.data ? { ...answer, data: { ...data, data: await withWaitingWork(data.data) } } : answer;
}
