import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { breederRecord, BreederService } from '#/api/breeders/BreederService';
import type { BreederButchering } from '#/api/breeders/statusBodies';
import { today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';
import { useDatedState } from '#/core/hooks/useDatedState';
import { useSave } from '#/core/hooks/useSave';
import { saveOver } from '#/core/records/saveOver';
import { toPoundsAndOunces } from '#/core/weights/ounces';
import { useWeightEntry } from '#/ui/weights/useWeightEntry';

/** What stands in a field without a value. */
type Empty = '0' | '';

type Options = {
  breeder: Breeder;
  empty: Empty;
  /** What follows when the server has accepted. */
  onSaved: () => unknown;
};

/** One of the two weights: a text as it was stored or typed, or the total of what was entered in pounds and ounces. */
function useWeighing(stored: number | string | null | undefined, empty: Empty, noOunces: Empty = '') {
  const [weight, setWeight] = useState<number | string>(stored ? String(stored) : empty);
  const { pounds, ounces } = toPoundsAndOunces(stored);
  const { input } = useWeightEntry({
    start: { pounds: pounds ? String(pounds) : empty, ounces: ounces ? String(ounces) : noOunces },
    splitsWhileTyping: true,
    onChange: setWeight,
  });
  return {
    weight,
    setWeight,
    weightInput: input,
  };
}

/** The form that records a butchering: the day, the weights before and after it, and the value. */
export function useButcherEntry({ breeder, empty, onSaved }: Options) {
  const [date, setDate] = useDatedState(() => userDate(today()));
  const before = useWeighing(breeder.weight?.[0], empty);
  const after = useWeighing(breeder.butcher_weight, empty, empty);
  const [value, setValue] = useState(() => String(breeder.butcher_value || empty));

  const { save, isSaving } = useSave({
    request() {
      const weights = { weight: before.weight || 0, butcher_weight: after.weight || 0 };
      return saveOver(
        {
          record: breederRecord(breeder.id),
          ask: () => BreederService.getBreeder(breeder.id),
          send: (body: BreederButchering) => BreederService.markAsButchered(breeder.id, body),
        },
        (newest): BreederButchering => ({
          breeder: { ...newest, ...weights, butcher_value: value || 0 },
          butchered: 1,
          date,
        }),
      );
    },
    isAccepted: (answer) => answer !== null,
    after: async () => void (await onSaved()),
  });

  return {
    /** The weights are entered in pounds and ounces: by `weightInput`, otherwise by `weight`. */
    isPounds: breeder.weight_unit === 'Pound/Ounces',
    /** A text in the user's date format. */
    date,
    setDate,
    before,
    after,
    value,
    setValue,
    save: () => save(),
    isSaving,
  };
}
