import type { ChainPreview, ChainPreviewTask } from '#/api/breeding/ChainPreview';
import { type Day, midnight } from '#/core/dates/Day';
import { addDays } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';

/** The tasks of the chain as they fall due when they count from that day. */
export function tasksFrom({ breed_chain, events }: ChainPreview, start: Day | null): ChainPreviewTask[] {
  const days = new Map(breed_chain.items?.map((item) => [String(item.id), Number(item.days)]));
  return events.map((task) => {
    const offset = days.get(String(task.breed_chain_item_id));
    return start && offset !== undefined
      ? { ...task, date: userDate(addDays(midnight(start), offset)) }
      : task;
  });
}
