import type { Kit } from '#/api/kits/Kit';
import { kitRecord } from '#/api/kits/KitService';
import { saveOver } from '#/core/records/saveOver';
import type { Answer } from '#/core/requests/Answer';

export type AskKits = () => Promise<Answer<Kit[]>>;

/** Sends kits of a group as the server has them now, with what `change` lays over each, and the day of it all. */
export const saveKits = <Changed extends Kit, Data>(
  kits: readonly Kit[],
  askKits: AskKits,
  change: (newest: Kit) => Changed,
  send: (changed: Changed[], date: string) => Promise<Answer<Data>>,
  date = '',
): Promise<Answer<Data>> =>
  saveOver(
    {
      record: kits.map(({ id }) => kitRecord(id)),
      ask: askKits,
      send: (body: { changed: Changed[]; date: string }) => send(body.changed, body.date),
    },
    (newest) => ({
      changed: newest.filter(({ id }) => kits.some((kit) => kit.id === id)).map(change),
      date,
    }),
  );
