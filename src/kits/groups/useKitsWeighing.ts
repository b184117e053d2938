import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { GroupWeighing, WeighedKit } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { type Day, momentOn, thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { weightKind } from '#/core/weights/weightKind';
import type { WeightUnit } from '#/core/weights/weightUnits';
import { kitUnit } from '#/kits/weighings';
import { useWeightEntry } from '#/ui/weights/useWeightEntry';
import type { KitGroup } from './KitGroup';
import { isOtherGroup } from './saveKits';
import { useKitEntries } from './useKitEntries';
import { averageWeight, enteredWeight, weighedKit, type TypedWeight } from './weighedKits';

export type KitsWeighingOptions = KitGroup & {
  /** In which all together are weighed. Each kit has its own. */
  unit: WeightUnit;
  /** Their last weight together, to start from; the fields for pounds and ounces start empty. */
  knownTotal?: number | string | null;
  check?: SaveSteps<void, void, Outcome>['check'];
  /** Kit by kit. The moment is in milliseconds. */
  sendKits: (kits: WeighedKit[], at: number) => Promise<Answer<Outcome>>;
  sendTotal: (weighing: GroupWeighing) => Promise<Answer<Outcome>>;
  onRefused: (answer: Answer<Outcome>, isTogether: boolean) => void;
  onSaved: (isTogether: boolean) => void;
};

const textsOf = ({ typed }: TypedWeight) =>
  typeof typed === 'object' ? [typed.pounds, typed.ounces] : [typed];

/** The form that weighs kits, each for itself or all together. What was entered for one way outlives the other. */
export function useKitsWeighing({ unit, knownTotal, check, ...options }: KitsWeighingOptions) {
  // Sold kits aren't weighed any more.
  const group = { ...options, kits: options.kits.filter(({ sold_at }) => !sold_at) };
  const [isTogether, setTogether] = useState(false);
  const [picked, setPicked] = useState<Day | null>(null);
  const entries = useKitEntries<TypedWeight>(group);
  const [typed, setTyped] = useState<TypedWeight | null>(null);
  const pounds = useWeightEntry({ onChange: (_, texts) => setTyped({ typed: texts, unit: 'Pound/Ounces' }) });

  // What was typed stays in the unit in which it was asked for.
  const totalUnit = typed?.unit ?? unit;
  const unitFor = (kit: Kit) => entries.entryOf(kit)?.unit ?? kitUnit(kit);
  const isPounds = totalUnit === 'Pound/Ounces';
  const known = Number(knownTotal) ? String(knownTotal) : '';
  const total = typed ?? { typed: isPounds ? pounds.texts : known, unit };

  const weightOf = (kit: Kit) => {
    const entry = entries.entryOf(kit);
    return entry ? enteredWeight(entry) : null;
  };
  const isEmpty = isTogether ? enteredWeight(total) === null : !entries.kits.some(weightOf);

  const { save, isSaving } = useSave<void, Outcome>({
    check() {
      const entered = isTogether ? [typed] : entries.kits.map(entries.entryOf);
      if (!entered.every((entry) => !entry || checkFigures(weightKind(entry.unit), ...textsOf(entry))))
        return false;
      if (!isEmpty) return check?.() ?? true;
      AppAlert.show(
        'Failed',
        isTogether ? 'Enter the weight of the kits.' : 'Enter the weight of at least one kit.',
      );
      return false;
    },
    request() {
      const day = picked ?? thisDay();
      const at = momentOn(day);
      if (!isTogether)
        return entries.saveEntries({
          isEntered: (kit) => weightOf(kit) !== null,
          change: (kit) => weighedKit(kit, weightOf(kit), at),
          send: (weighed) => options.sendKits(weighed, at),
        });
      const [year, month, date] = day.iso.split('-');
      // This date is month first, whatever the user's date format.
      const weighing = { date: `${month}/${date}/${year}`, weight: enteredWeight(total) };
      return entries.saveEntries({
        isEntered: () => true,
        isForAll: true,
        change: (kit) => kit,
        send: () => options.sendTotal(weighing),
      });
    },
    isAccepted: (data) => Boolean(data?.status),
    onRefused: (answer) =>
      isOtherGroup(answer) ? alertRefusal(answer) : options.onRefused(answer, isTogether),
    after: () => options.onSaved(isTogether),
  });

  return {
    isTogether,
    setTogether,
    date: picked ?? thisDay(),
    setDate: setPicked,
    kits: entries.kits,
    entryOf: entries.entryOf,
    unitFor,
    enter: (kit: Kit, text: TypedWeight['typed']) => entries.enter(kit, { typed: text, unit: unitFor(kit) }),
    /** How many are weighed together. */
    count: group.kits.length,
    totalUnit,
    /** The text of the one field for the total. */
    total: typeof total.typed === 'string' ? total.typed : '',
    setTotal: (text: string) => setTyped({ typed: text, unit: totalUnit }),
    /** For the `WeightInput` of the total, which is entered in pounds and ounces. */
    poundsInput: isPounds ? pounds.input : null,
    average: averageWeight(total, group.kits.length),
    isSaving,
    save: () => void save(),
  };
}
