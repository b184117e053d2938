import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { KitsSale } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { type Day, thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { figureError } from '#/core/figures/figureError';
import { readFigure } from '#/core/figures/readFigure';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { weightHistory } from '#/kits/weighings';
import { averageOf } from './averageOf';
import type { KitGroup } from './KitGroup';
import { useKitEntries } from './useKitEntries';

type SoldKits = KitsSale['kits'];

/** Its kits are those that are still here, and those sold already. */
export type KitsSaleOptions = Pick<SaveSteps<SoldKits, void, Outcome>, 'check' | 'isAccepted' | 'onRefused'> &
  KitGroup & {
    /** Each kit is sent with its history of weights, as a litter's are. */
    sendsWeighings?: boolean;
    send: (kits: SoldKits, date: Day) => Promise<Answer<Outcome>>;
    onSaved: () => void | Promise<void>;
  };

/** The form that sells kits, each at its own price or all for one. */
export function useKitsSale({
  sendsWeighings = false,
  send,
  onSaved,
  check,
  isAccepted,
  onRefused,
  ...group
}: KitsSaleOptions) {
  const [isTogether, setTogether] = useState(false);
  const [date, setDate] = useState(thisDay);
  const { kits, entryOf, enter, saveEntries } = useKitEntries<string>(group, 'has been sold');
  const [total, setTotal] = useState('');
  // One that has left goes at its own price, but not with the others.
  const offered = isTogether ? group.kits : kits;
  const count = group.kits.filter(({ sold_at }) => !sold_at).length;
  const average = averageOf(readFigure(total, 'money') ?? '', count);

  // Kits that were sold before keep their price.
  const priceOf = (kit: Kit) =>
    (!kit.sold_at && (isTogether ? average : readFigure(entryOf(kit), 'money'))) || null;
  const soldKit = (kit: Kit) => ({
    ...kit,
    ...(sendsWeighings && !kit.sold_at && { weight_data: weightHistory(kit) }),
    sale_value: priceOf(kit),
  });

  const { save, isSaving } = useSave<SoldKits, Outcome>({
    ...{ isAccepted, onRefused },
    check: (sold) =>
      checkFigures('money', ...(isTogether ? [total] : kits.map(entryOf))) && (check?.(sold) ?? true),
    request: () =>
      saveEntries({
        isEntered: (kit) => priceOf(kit) !== null,
        isForAll: isTogether,
        change: soldKit,
        send: (sold) => send(sold, date),
      }),
    after: onSaved,
  });

  return {
    isTogether,
    setTogether,
    date,
    setDate,
    kits,
    priceOf: (kit: Kit) => entryOf(kit) ?? '',
    setPrice: (kit: Kit, text: string) => enter(kit, text.trim()),
    /** How many are sold for one price. */
    count,
    total,
    setTotal: (text: string) => setTotal(text.trim()),
    /** Without an average there is no "Save" that could tell. */
    totalError: figureError(total, 'money'),
    /** What each kit brings when all go for one price; empty without a price. */
    average,
    canSave: isTogether ? average !== '' : kits.some(entryOf),
    isSaving,
    save: () => void save(offered.map(soldKit)),
  };
}
