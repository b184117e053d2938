import type { ChainPreview, ChainPreviewTask } from '#/api/breeding/ChainPreview';
import { addDays } from '#/core/dates/days';
import { readUserDate, userDate } from '#/core/dates/userDate';

/** The tasks of the chain as they fall due when they count from that day. */
export function tasksFrom({ breed_chain, events }: ChainPreview, date: string): ChainPreviewTask[] {
  const start = readUserDate(date);
  const days = new Map(breed_chain.items?.map((item) => [String(item.id), Number(item.days)]));
  return events.map((task) => {
    const offset = days.get(String(task.breed_chain_item_id));
    return start && offset !== undefined ? { ...task, date: userDate(addDays(start, offset)) } : task;
  });
}
