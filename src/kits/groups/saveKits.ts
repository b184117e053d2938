import type { Kit } from '#/api/kits/Kit';
import { kitRecord, KitService } from '#/api/kits/KitService';
import type { Outcome } from '#/api/records';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { accepted, type Answer } from '#/core/requests/Answer';
import { isRefused } from '#/core/requests/refusal';
import { kitName } from '#/kits/kitName';
import type { KitGroup } from './KitGroup';
import { numberIn } from './numberIn';
import { type Departure, whyGone } from './whyGone';

type Group = Pick<KitGroup, 'kits' | 'askKits' | 'showKits'>;

export type KitChange<Changed> = {
  /** Something was entered for the kit. One without an entry is left out when it has left the group. */
  isEntered: (kit: Kit) => boolean;
  /** One entry is for the whole group, and says something only as long as its kits are those that the user sees. */
  isForAll?: boolean;
  /** Lays the entry over the newest record. */
  change: (newest: Kit) => Changed;
  send: (changed: Changed[]) => Promise<Answer<Outcome>>;
};

type Rules = {
  /** What an earlier save that got no answer may have made of the kits. */
  mayBe?: Departure;
  /** These can't take their entries any more. */
  onGone: (kits: Kit[]) => void;
};

const records = (kits: readonly Kit[]) => kits.map(({ id }) => kitRecord(id));
const has = (kits: readonly Kit[], { id }: Kit) => kits.some((kit) => kit.id === id);

const conflict = 409;

/** The kits have changed since the user saw them. The answer tells which, whatever a form says of other refusals. */
export const isOtherGroup = ({ status }: Answer<unknown>) => status === conflict;

/** Nothing is sent; the user reads why, and sees the group as it is now. */
function refuse({ showKits }: Group, newest: Kit[], changes: readonly string[]): Answer<never> {
  showKits(newest);
  const message = `${changes.join(', ')}. Nothing is saved yet: look at the others, and save again.`;
  return { status: conflict, ok: false, data: { message } as never };
}

/**
 * Sends kits of a group as the server has them now, with what `change` lays over each. Another device may have moved,
 * sold or butchered one of them: one that has only moved is asked for by itself, unless the whole group was meant. Any
 * other is named before anything is sent.
 */
export function saveKits<Changed>(
  group: Group,
  { isEntered, isForAll, change, send }: KitChange<Changed>,
  { mayBe, onGone }: Rules,
) {
  async function ask(): Promise<Answer<Kit[]>> {
    const answer = await group.askKits();
    const members = answer.data;
    if (isRefused(answer) || !Array.isArray(members)) return { ...answer, ok: false };
    const newest: Kit[] = [];
    const gone: { kit: Kit; why: Departure }[] = [];
    for (const kit of group.kits) {
      const member = members.find(({ id }) => id === kit.id);
      if (!isEntered(kit) || (member && !member.sold_at)) {
        if (member) newest.push(member);
        continue;
      }
      const found = member ? accepted(member) : await KitService.get(kit.id);
      if (found.status >= 500) return { ...found, ok: false, data: null };
      const record = isRefused(found) || !found.data?.id ? null : found.data;
      const why = whyGone(record);
      if (record && !why) newest.push(record);
      else if (why && why !== mayBe) gone.push({ kit, why });
    }
    const labelOf = (kit: Kit) => numberIn([...group.kits, ...members], kit) || kitName(kit);
    const moved = newest.filter((kit) => !has(members, kit));
    const changes = gone.map(({ kit, why }) => `${labelOf(kit)} ${why}`);
    if (isForAll) {
      const come = members.filter((kit) => !kit.sold_at && !has(group.kits, kit));
      changes.push(...moved.map((kit) => `${labelOf(kit)} has left`));
      changes.push(...come.map((kit) => `${labelOf(kit)} has come`));
    }
    if (changes.length === 0) return { ...answer, data: newest };
    onGone(gone.map(({ kit }) => kit));
    return refuse(group, isForAll ? members : [...members, ...moved], changes);
  }
  return readModifyWrite(
    {
      record: records(group.kits),
      ask,
      // All may have been done already.
      send: async (newest: Kit[]) =>
        newest.some(isEntered) ? send(newest.map(change)) : accepted<Outcome>({ status: true }),
    },
    (newest) => newest,
  );
}
