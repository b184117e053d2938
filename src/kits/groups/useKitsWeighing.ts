import { useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { GroupWeighing } from '#/api/kits/kitGroups';
import type { Outcome } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { type Day, dayAt, midnight, thisDay } from '#/core/dates/Day';
import { useSave, type SaveSteps } from '#/core/hooks/useSave';
import type { Answer } from '#/core/requests/Answer';
import { useWeightEntry } from '#/ui/weights/useWeightEntry';
import { type AskKits, saveKits } from './saveKits';
import { averageWeight, enteredWeight, weighedKit, type TypedWeight } from './weighedKits';

export type KitsWeighingOptions = {
  kits: readonly Kit[];
  /** The weight of all together is entered in pounds and ounces. */
  isPounds: boolean;
  /** Their last weight together, to start from; the fields for pounds and ounces start empty. */
  knownTotal?: number | string | null;
  check?: SaveSteps<void, void, Outcome>['check'];
  /** Those that aren't weighed here go along with the weight that the server has now. */
  askKits: AskKits;
  /** Kit by kit. The moment is in milliseconds. */
  sendKits: (kits: Kit[], at: number) => Promise<Answer<Outcome>>;
  sendTotal: (weighing: GroupWeighing) => Promise<Answer<Outcome>>;
  onRefused: (answer: Answer<Outcome>, isTogether: boolean) => void;
  onSaved: (isTogether: boolean) => void;
};

/** The form that weighs kits, each for itself or all together. What was entered for one way outlives the other. */
export function useKitsWeighing({ kits, isPounds, knownTotal, check, ...steps }: KitsWeighingOptions) {
  const [isTogether, setTogether] = useState(false);
  const [picked, setPicked] = useState<Day | null>(null);
  const [entries, setEntries] = useState<Readonly<Record<Kit['id'], TypedWeight>>>({});
  const [typed, setTyped] = useState<string | null>(null);
  const pounds = useWeightEntry();

  const total = isPounds ? pounds.texts : (typed ?? String(Number(knownTotal) ? knownTotal : ''));
  // Today's weighing carries its time, so that the later one of a day counts as the last.
  const day = () => (picked ? midnight(picked) : new Date());

  const entered = isTogether ? [total] : kits.map(({ id }) => entries[id] ?? '');
  const isEmpty = entered.every((entry) => enteredWeight(entry) === null);

  const sendKits = (at: number) =>
    saveKits(
      kits,
      steps.askKits,
      (kit) => weighedKit(kit, entries[kit.id], at),
      (weighed) => steps.sendKits(weighed, at),
    );

  const { save, isSaving } = useSave<void, Outcome>({
    check() {
      if (!isEmpty) return check?.() ?? true;
      AppAlert.show(
        'Failed',
        isTogether ? 'Enter the weight of the kits.' : 'Enter the weight of at least one kit.',
      );
      return false;
    },
    request() {
      if (!isTogether) return sendKits(day().getTime());
      const [year, month, date] = dayAt(day()).iso.split('-');
      // This date is month first, whatever the user's date format.
      return steps.sendTotal({ date: `${month}/${date}/${year}`, weight: enteredWeight(total) });
    },
    isAccepted: (data) => Boolean(data?.status),
    onRefused: (answer) => steps.onRefused(answer, isTogether),
    after: () => steps.onSaved(isTogether),
  });

  return {
    isTogether,
    setTogether,
    date: picked ?? thisDay(),
    setDate: setPicked,
    entryOf: ({ id }: Kit) => entries[id],
    enter: ({ id }: Kit, entry: TypedWeight) => setEntries((before) => ({ ...before, [id]: entry })),
    total,
    setTotal: setTyped,
    /** For the `WeightInput` of the total. */
    poundsInput: pounds.input,
    average: averageWeight(total, kits.length),
    isSaving,
    save: () => void save(),
  };
}
