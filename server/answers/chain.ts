import { addDays, type Day } from '../records/days';
import type { Format } from '../records/Format';
import type { Chain } from '../records/World';

/** The tasks that a chain would create when it starts on the given day. */
export const previewChain = (chain: Chain, start: Day, format: Format) => ({
  breed_chain: {
    id: chain.id,
    name: chain.name,
    items: chain.items.map((item) => ({ ...item, id: Number(item.id) })),
  },
  events: [...chain.items]
    .sort((a, b) => a.days - b.days)
    .map((item) => ({
      breed_chain_item_id: Number(item.id),
      name: item.name,
      icon: item.icon.replace(' original', ''),
      date: format.day(addDays(start, item.days)),
    })),
});
