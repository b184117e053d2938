import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { ButcheredKit } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { type Day, thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { readWeight } from '#/core/weights/readWeight';
import { weightKind } from '#/core/weights/weightKind';
import { sentWeight } from '#/kits/weighings';
import type { WeightTexts } from '#/ui/weights/useWeightEntry';
import type { EnteredWeight } from './EnteredWeightField';
import type { KitGroup } from './KitGroup';
import { useKitEntries } from './useKitEntries';

/** What was entered about a kit, or about all kits together. */
export type ButcheringEntry = {
  color?: string;
  current_weight?: EnteredWeight;
  butcher_weight?: EnteredWeight;
  butcher_value?: string;
};

export type ButcheringOptions = KitGroup &
  Pick<SaveSteps<readonly Kit[], void, Outcome>, 'onRefused'> & {
    /** A kit that was chosen is butchered whatever is entered; otherwise one must be told which. */
    isChosen?: boolean;
    send: (kits: ButcheredKit[], date: Day) => Promise<Answer<Outcome>>;
    onSaved: (kits: readonly Kit[]) => void | Promise<void>;
  };

/** The form that records the butchering of kits, each for itself or all together. */
export function useButchering({ isChosen = false, send, onRefused, onSaved, ...group }: ButcheringOptions) {
  const [isTogether, setTogether] = useState(false);
  const [date, setDate] = useState(thisDay);
  const entries = useKitEntries<ButcheringEntry>(group, 'has been butchered');
  const [totals, setTotals] = useState<ButcheringEntry>({});

  const here = entries.kits.filter(isUnsold);
  const all = group.kits.filter(isUnsold);
  const isEntered = (kit: Kit) => entries.entryOf(kit) !== undefined;
  const butchered = isTogether ? all : here.filter((kit) => isChosen || isEntered(kit));

  const { save, isSaving } = useSave<readonly Kit[], Outcome>({
    check: (chosen) => (isTogether ? [totals] : chosen.map(entries.entryOf)).every(isClear),
    request: (chosen) => {
      const change = (kit: Kit) => ({
        ...kit,
        ...membersOf(entries.entryOf(kit), kit),
        ...(isTogether && sharesOf(totals, kit, all.length)),
      });
      return entries.saveEntries(
        {
          isEntered: () => true,
          isForAll: isTogether && !isChosen,
          change,
          send: (kits) => send(kits, date),
        },
        chosen,
      );
    },
    onRefused,
    async after(_, gone) {
      entries.forget(gone);
      await onSaved(gone);
    },
  });

  return {
    isTogether,
    setTogether,
    date,
    setDate,
    kits: here,
    entryOf: entries.entryOf,
    enter: (kit: Kit, members: ButcheringEntry) =>
      entries.enter(kit, { ...entries.entryOf(kit), ...members }),
    totals,
    enterTotals: (members: ButcheringEntry) => setTotals((before) => ({ ...before, ...members })),
    canSave: butchered.length > 0,
    isSaving,
    save: () => void save(butchered),
  };
}

const isUnsold = ({ sold_at }: Kit) => !sold_at;

const isClear = ({ current_weight, butcher_weight, butcher_value }: ButcheringEntry = {}) =>
  [current_weight, butcher_weight].every(
    (weight) => !weight || checkFigures(weightKind(weight.unit), weight.typed),
  ) && checkFigures('money', butcher_value);

/** A weight as it was entered, or an equal part of it. What was left empty keeps what the kit has. */
function weightOf(name: 'current_weight' | 'butcher_weight', entry: ButcheringEntry, kit: Kit, count = 1) {
  const { typed, unit } = entry[name] ?? {};
  const amount = readWeight(typed) / count;
  return unit && !Number.isNaN(amount) ? { [name]: sentWeight(kit, { amount, unit }) } : {};
}

function membersOf(entry: ButcheringEntry = {}, kit: Kit): Partial<ButcheredKit> {
  const { color, butcher_value, current_weight, butcher_weight } = entry;
  return {
    ...(color !== undefined && { color }),
    ...(butcher_value !== undefined && { butcher_value: readFigure(butcher_value, 'money') ?? '' }),
    ...weightOf('current_weight', entry, kit),
    ...weightOf('butcher_weight', entry, kit),
    ...fieldsOf(current_weight?.texts, butcher_weight?.texts),
  };
}

type Fields = Record<keyof WeightTexts, number | string>;

/** What stood in the two fields of the weight before slaughter, and in those of the weight after it. */
const fieldsOf = (before?: Fields, after?: Fields): Partial<ButcheredKit> => ({
  ...(before && { lbsValueCurrentWeight: before.pounds, ozValueCurrentWeight: before.ounces }),
  ...(after && { lbsValueButcherWeight: after.pounds, ozValueButcherWeight: after.ounces }),
});

/** An equal part of what each of two fields holds. The weight itself keeps what the whole pounds leave out. */
function partOf({ texts }: Partial<EnteredWeight> = {}, count: number): Fields | undefined {
  if (!texts) return undefined;
  const amount = (text: string) => readWeight(text) || 0;
  // The decimals of the pounds stand among the ounces already.
  return {
    pounds: Math.trunc(Math.trunc(amount(texts.pounds)) / count),
    ounces: amount(texts.ounces) / count,
  };
}

function sharesOf(totals: ButcheringEntry, kit: Kit, count: number): Partial<ButcheredKit> {
  const value = Number(readFigure(totals.butcher_value, 'money') || NaN);
  return {
    ...weightOf('current_weight', totals, kit, count),
    ...weightOf('butcher_weight', totals, kit, count),
    ...fieldsOf(partOf(totals.current_weight, count), partOf(totals.butcher_weight, count)),
    ...(!Number.isNaN(value) && { butcher_value: value / count }),
  };
}
