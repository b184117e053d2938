import { useRef, useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import { lookAgain } from '#/kits/lookAgain';
import type { KitGroup } from './KitGroup';
import { type KitChange, saveKits } from './saveKits';
import type { Departure } from './whyGone';

/**
 * What is entered for each kit of a group. One that leaves the group meanwhile stays in the form with its entry.
 * `outcome` is what the save itself makes of the kits.
 */
export function useKitEntries<Entry>(group: KitGroup, outcome?: Departure) {
  const [entries, setEntries] = useState<readonly { groupId: KitGroup['groupId']; kit: Kit; entry: Entry }[]>(
    [],
  );
  /** The last save got no answer, and may have been done. */
  const isUnsure = useRef(false);

  const hasLeft = ({ groupId, kit }: (typeof entries)[number]) =>
    groupId === group.groupId && !group.kits.some(({ id }) => id === kit.id);
  const kits = [...group.kits, ...entries.filter(hasLeft).map(({ kit }) => kit)];

  const forget = (gone: readonly Pick<Kit, 'id'>[]) =>
    setEntries((before) => before.filter(({ kit }) => !gone.some(({ id }) => id === kit.id)));

  return {
    kits,
    entryOf: ({ id }: Kit) => entries.find(({ kit }) => kit.id === id)?.entry,
    enter: (kit: Kit, entry: Entry) =>
      setEntries((before) => [
        ...before.filter((other) => other.kit.id !== kit.id),
        { groupId: group.groupId, kit, entry },
      ]),
    forget,
    /** Saves them for all kits, or for some. */
    saveEntries<Changed>(
      { send, ...change }: KitChange<Changed>,
      some: readonly Kit[] = change.isForAll ? group.kits : kits,
    ) {
      const sendSurely: typeof send = async (changed) => {
        isUnsure.current = true;
        try {
          const answer = await send(changed);
          isUnsure.current = answer.status >= 500;
          return answer;
        } finally {
          if (isUnsure.current) void lookAgain();
        }
      };
      return saveKits(
        { ...group, kits: some },
        { ...change, send: sendSurely },
        { mayBe: isUnsure.current ? outcome : undefined, onGone: forget },
      );
    },
  };
}
