import type { Kit } from '#/api/kits/Kit';
import { kitRecord } from '#/api/kits/KitService';
import { saveOver } from '#/core/records/saveOver';
import type { Answer } from '#/core/requests/Answer';

export type AskKits = () => Promise<Answer<Kit[]>>;

/** Sends kits of a group as the server has them now, with what `change` lays over each. */
export const saveKits = <Changed extends Kit, Data>(
  kits: readonly Kit[],
  askKits: AskKits,
  change: (newest: Kit) => Changed,
  send: (changed: Changed[]) => Promise<Answer<Data>>,
): Promise<Answer<Data>> =>
  saveOver({ record: kits.map(({ id }) => kitRecord(id)), ask: askKits, send }, (newest) =>
    newest.filter(({ id }) => kits.some((kit) => kit.id === id)).map(change),
  );
