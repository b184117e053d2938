import type { Task } from '#/api/tasks/Task';
import type { Answer } from '#/core/requests/Answer';
import { withWaitingWork } from './withWaitingWork';

/** The answer about a list of tasks, or a page of one, with the work that is still to reach the server. */
export async function askTasks<Data extends Task[] | { data?: Task[] }>(
  request: Promise<Answer<Data>>,
): Promise<Answer<Data>> {
  const answer = await request;
  const { data } = answer;
  if (Array.isArray(data)) return { ...answer, data: (await withWaitingWork(data)) as Data };
  return data?.data ? { ...answer, data: { ...data, data: await withWaitingWork(data.data) } } : answer;
}
