import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { KitsSale } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { type Day, thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { weightHistory } from '#/kits/weighings';
import { averageOf } from './averageOf';
import { type AskKits, saveKits } from './saveKits';

type SoldKits = KitsSale['kits'];

export type KitsSaleOptions = Pick<
  SaveSteps<SoldKits, void, Outcome>,
  'check' | 'isAccepted' | 'onRefused'
> & {
  /** Those that are still here, and those sold already. */
  kits: readonly Kit[];
  askKits: AskKits;
  send: (kits: SoldKits, date: Day) => Promise<Answer<Outcome>>;
  onSaved: () => void | Promise<void>;
};

/** The form that sells kits, each at its own price or all for one. */
export function useKitsSale({ kits, askKits, send, onSaved, ...steps }: KitsSaleOptions) {
  const [isTogether, setTogether] = useState(false);
  const [date, setDate] = useState(thisDay);
  const [prices, setPrices] = useState<Readonly<Record<number, string>>>({});
  const [total, setTotal] = useState('');
  // Kits that were sold before keep their price.
  const count = kits.filter(({ sold_at }) => !sold_at).length;
  const average = averageOf(readFigure(total, 'money') ?? '', count);

  const { save, isSaving } = useSave<SoldKits, Outcome>({
    ...steps,
    check: (sold) =>
      checkFigures('money', ...(isTogether ? [total] : Object.values(prices))) &&
      (steps.check?.(sold) ?? true),
    request: () => saveKits(kits, askKits, soldKit, (sold) => send(sold, date)),
    after: onSaved,
  });
  const priceOf = ({ id, sold_at }: Kit) =>
    (isTogether ? !sold_at && average : readFigure(prices[id], 'money')) || null;
  const soldKit = (kit: Kit) => ({
    ...kit,
    ...(!kit.sold_at && { weight_data: weightHistory(kit) }),
    sale_value: priceOf(kit),
  });

  return {
    isTogether,
    setTogether,
    date,
    setDate,
    priceOf: ({ id }: Kit) => prices[id] ?? '',
    setPrice: ({ id }: Kit, text: string) => setPrices((before) => ({ ...before, [id]: text.trim() })),
    /** How many are sold for one price. */
    count,
    total,
    setTotal: (text: string) => setTotal(text.trim()),
    /** What each kit brings when all go for one price; empty without a price. */
    average,
    canSave: isTogether ? average !== '' : kits.some(({ id }) => prices[id]),
    isSaving,
    save: () => void save(kits.map(soldKit)),
  };
}
