import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { ButcheredKit } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { type Day, thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { type AskKits, saveKits } from './saveKits';

export type ButcheringEntry = Partial<Omit<ButcheredKit, 'id'>>;

/** What all kits weigh and are worth together. */
type GroupTotals = {
  current_weight?: number | string;
  butcher_weight?: number | string;
  value: string;
};

export type ButcheringOptions = Pick<SaveSteps<ButcheredKit[], void, Outcome>, 'onRefused'> & {
  /** The kits of the litter or the cage. Sold ones are left out. */
  kits: readonly Kit[];
  /** A kit that was chosen is butchered whatever is entered; otherwise one must be told which. */
  isChosen?: boolean;
  askKits: AskKits;
  send: (kits: ButcheredKit[], date: Day) => Promise<Answer<Outcome>>;
  onSaved: (kits: readonly ButcheredKit[]) => void | Promise<void>;
};

/** The form that records the butchering of kits, each for itself or all together. */
export function useButchering(options: ButcheringOptions) {
  const { kits, isChosen = false, askKits, send, onRefused, onSaved } = options;
  const [isTogether, setTogether] = useState(false);
  const [date, setDate] = useState(thisDay);
  const [entries, setEntries] = useState<Readonly<Record<number, ButcheringEntry>>>({});
  const [totals, setTotals] = useState<GroupTotals>({ value: '' });

  const { save, isSaving } = useSave<ButcheredKit[], Outcome>({
    check: (butchered) =>
      (isTogether
        ? [{ ...totals, butcher_value: totals.value }]
        : butchered.map(({ id }) => entries[id])
      ).every(
        (typed) =>
          checkFigures('measure', typed?.current_weight, typed?.butcher_weight) &&
          checkFigures('money', typed?.butcher_value),
      ),
    request: (butchered) =>
      saveKits(
        butchered,
        askKits,
        (kit) => ({ ...kit, ...plainEntry(entryOf(kit)) }),
        (kits) => send(kits, date),
      ),
    onRefused,
    after: (_, butchered) => onSaved(butchered),
  });

  const here = kits.filter(({ sold_at }) => !sold_at);
  const entryOf = ({ id }: Kit): ButcheringEntry => ({
    ...entries[id],
    ...(isTogether && shareOf(totals, here.length)),
  });
  const butchered = here.filter(({ id }) => isTogether || isChosen || entries[id]);

  return {
    isTogether,
    setTogether,
    date,
    setDate,
    /** The kits with what was entered about them. */
    kits: here.map((kit): ButcheredKit => ({ ...kit, ...entries[kit.id] })),
    isEntered: (kit: Kit) => entries[kit.id] !== undefined,
    enter: (kit: Kit, members: ButcheringEntry) =>
      setEntries((before) => ({ ...before, [kit.id]: { ...before[kit.id], ...members } })),
    totals,
    enterTotals: (members: Partial<GroupTotals>) => setTotals((before) => ({ ...before, ...members })),
    canSave: butchered.length > 0,
    isSaving,
    save: () => void save(butchered),
  };
}

const kinds = { current_weight: 'measure', butcher_weight: 'measure', butcher_value: 'money' } as const;

/** The figures that were typed, as the server reads them. */
function plainEntry(entry: ButcheringEntry): ButcheringEntry {
  const typed = (Object.keys(kinds) as (keyof typeof kinds)[]).filter(
    (name) => typeof entry[name] === 'string',
  );
  return {
    ...entry,
    ...Object.fromEntries(typed.map((name) => [name, readFigure(entry[name], kinds[name])])),
  };
}

/** An equal part for each kit. What was left empty keeps what the kit has, such as its last weight. */
function shareOf(totals: GroupTotals, count: number): ButcheringEntry {
  const share = (name: 'current_weight' | 'butcher_weight' | 'butcher_value', total?: number | string) => {
    const figure = readFigure(total, kinds[name]);
    return figure ? { [name]: Number(figure) / count } : {};
  };
  return {
    ...share('current_weight', totals.current_weight),
    ...share('butcher_weight', totals.butcher_weight),
    ...share('butcher_value', totals.value),
  };
}
