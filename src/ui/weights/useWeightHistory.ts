import { useState } from 'react';

import { AppAlert } from '#/core/alerts';
import { type Day, thisDay } from '#/core/dates/Day';
import { figureError } from '#/core/figures/figureError';
import { readFigure } from '#/core/figures/readFigure';
import { useEdit } from '#/core/records/useEdit';
import { toPoundsAndOunces } from '#/core/weights/ounces';
import { weightKind } from '#/core/weights/weightKind';
import { weightText } from '#/core/weights/weightText';
import { amountIn, type WeightUnit } from '#/core/weights/weightUnits';
import { useWeightEntry } from './useWeightEntry';
import type { WeightEntry } from './WeightEntry';

type Options = {
  /** Weights are entered in pounds and ounces. */
  isPounds: boolean;
  /** The unit of the single field otherwise. */
  unit: WeightUnit;
  /** Written behind what is typed, where the entries name their unit. */
  suffix?: string;
  /** Lists the newest day first; otherwise a new entry stands on top. */
  isSorted?: boolean;
  /** The title of the alert about an empty field. */
  title: string;
};

let added = 0;

const newestFirst = (one: WeightEntry, other: WeightEntry) =>
  (other.day?.iso ?? '').localeCompare(one.day?.iso ?? '');

/** The dated weights of an animal, with the fields in which the user adds and changes them. */
export function useWeightHistory(initial: readonly WeightEntry[], options: Options) {
  const { isPounds, unit, suffix, isSorted, title } = options;
  const ordered = (list: readonly WeightEntry[]) => (isSorted ? [...list].sort(newestFirst) : [...list]);
  const { entries: shown, edit, ...list } = useEdit(() => ({ weights: initial }));
  const entries = ordered(shown.weights);
  const [weight, setWeight] = useState('');
  const pounds = useWeightEntry();
  const [selectedId, setSelectedId] = useState<string | null>(null);
  const [picked, setPicked] = useState<Day | null>(null);
  const selected = entries.find(({ id }) => id === selectedId);

  function show(weights: readonly WeightEntry[]) {
    list.change({ weights });
    return ordered(weights);
  }

  const change = (id: string, members: Partial<WeightEntry>) =>
    show(entries.map((entry) => (entry.id === id ? { ...entry, ...members } : entry)));

  function clear() {
    setWeight('');
    pounds.clear();
    setSelectedId(null);
    setPicked(null);
  }

  const typedOf = ({ weight: stored }: WeightEntry) => String(amountIn(unit, stored) || '');

  /** What the fields hold; null when that is no weight. */
  function entered(): Pick<WeightEntry, 'weight' | 'text'> | null {
    if (isPounds) {
      const { isEmpty, total } = pounds;
      return isEmpty || Number.isNaN(total)
        ? null
        : { weight: { amount: total, unit: 'Pound/Ounces' }, text: weightText(total) };
    }
    // An unchanged text isn't read again: "907.185" grams could be taken for a number with a thousands separator.
    if (selected && weight && weight === typedOf(selected)) return selected;
    const figure = readFigure(weight, weightKind(unit));
    if (!figure) return null;
    return { weight: { amount: Number(figure), unit }, text: suffix ? `${figure} ${suffix}` : figure };
  }

  /** Adds what the fields hold, or writes it into the selected entry. Gives the new list, or null without a weight. */
  function submit(): WeightEntry[] | null {
    const next = entered();
    if (!next) {
      AppAlert.show(title, (!isPounds && figureError(weight, weightKind(unit))) || 'Enter Weight');
      return null;
    }
    clear();
    if (selected) return change(selected.id, next);
    added += 1;
    return show([{ id: `new ${added}`, day: picked ?? thisDay(), ...next, isNew: true }, ...entries]);
  }

  return {
    entries,
    selectedId,
    /** The button reads "Update Changes" in place of "Add". */
    isEditing: selected !== undefined,

    day: selected?.day ?? picked ?? thisDay(),
    onDayChange(day: Day) {
      if (selected) change(selected.id, { day, at: undefined });
      else setPicked(day);
    },
    isPounds,
    unit,
    /** The text of the one field, for weights in a single unit. */
    weight,
    setWeight,
    /** For `WeightInput`, in pounds and ounces. */
    weightInput: pounds.input,

    submit,
    /** The entries for a save, with a weight that was typed but not added yet. Null when that is no weight. */
    finish: () => ((isPounds ? pounds.isEmpty : !weight.trim()) ? entries : submit()),
    edit(entry: WeightEntry) {
      clear();
      if (isPounds) {
        const stored = toPoundsAndOunces(amountIn('Pound/Ounces', entry.weight));
        const ounces = stored.ounces ? stored.ounces.toFixed(2) : '0';
        pounds.setTexts({ pounds: String(stored.pounds), ounces });
      } else setWeight(typedOf(entry));
      setSelectedId(entry.id);
    },
    /** Selects an entry of which only the day is missing. */
    askDate(entry: WeightEntry) {
      clear();
      setSelectedId(entry.id);
    },
    remove({ id }: WeightEntry) {
      show(entries.filter((entry) => entry.id !== id));
      setWeight('');
      if (id === selectedId) clear();
    },
    /** Takes over the stored weighings as they are now; what the user has done to the list stays. */
    load: (weights: readonly WeightEntry[]) => list.fill({ weights }),
    /** The stored weighings with which the user began. */
    stored: edit.from.weights,
    clear,
  };
}
