import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { breederRecord, BreederService } from '#/api/breeders/BreederService';
import type { BreederButchering } from '#/api/breeders/statusBodies';
import { thisDay } from '#/core/dates/Day';
import { checkFigures } from '#/core/figures/checkFigures';
import { readFigure } from '#/core/figures/readFigure';
import { useSave } from '#/core/hooks/useSave';
import { readModifyWrite } from '#/core/records/readModifyWrite';
import { toPoundsAndOunces } from '#/core/weights/ounces';
import { typedWeight } from '#/core/weights/typedWeight';
import { weightKind } from '#/core/weights/weightKind';
import { amountIn, unitOf } from '#/core/weights/weightUnits';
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
  const [known] = useState<number | string>(stored ? String(stored) : empty);
  const [weight, setWeight] = useState(known);
  const { pounds, ounces } = toPoundsAndOunces(stored);
  const { input } = useWeightEntry({
    start: { pounds: pounds ? String(pounds) : empty, ounces: ounces ? String(ounces) : noOunces },
    splitsWhileTyping: true,
    onChange: setWeight,
  });
  return {
    weight,
    setWeight,
    isTyped: weight !== known,
    weightInput: input,
  };
}

/** The form that records a butchering: the day, the weights before and after it, and the value. */
export function useButcherEntry({ breeder, empty, onSaved }: Options) {
  const [date, setDate] = useState(thisDay);
  // A breeder that came in short names no unit.
  const [unit] = useState(() => unitOf(breeder.weight_unit));
  function sentWeight(weight: number | string, newest: Breeder) {
    const wanted = unitOf(newest.weight_unit);
    if (wanted !== unit) return amountIn(wanted, { amount: typedWeight(weight), unit }) || 0;
    return (typeof weight === 'string' ? (readFigure(weight, 'measure') ?? weight) : weight) || 0;
  }
  const before = useWeighing(breeder.weight?.[0], empty);
  const after = useWeighing(breeder.butcher_weight, empty, empty);
  const [storedValue] = useState(() => String(breeder.butcher_value || empty));
  const [value, setValue] = useState(storedValue);
  const isValueTyped = value !== storedValue;

  const { save, isSaving } = useSave({
    check: () =>
      [before, after].every(({ isTyped, weight }) => !isTyped || checkFigures(weightKind(unit), weight)) &&
      (!isValueTyped || checkFigures('money', value)),
    request() {
      return readModifyWrite(
        {
          record: breederRecord(breeder.id),
          ask: () => BreederService.getBreeder(breeder.id),
          send: (body: BreederButchering) => BreederService.markAsButchered(breeder.id, body),
        },
        (newest): BreederButchering => ({
          breeder: {
            ...newest,
            weight: sentWeight(before.weight, newest),
            butcher_weight: sentWeight(after.weight, newest),
            butcher_value: (isValueTyped ? readFigure(value, 'money') : value) || 0,
          },
          butchered: 1,
          date,
        }),
      );
    },
    isAccepted: (answer) => answer !== null,
    after: async () => void (await onSaved()),
  });

  return {
    /** In which the weights are entered: pounds and ounces by `weightInput`, all others by `weight`. */
    unit,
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
