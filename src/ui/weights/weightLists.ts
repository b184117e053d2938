import type { Breeder } from '#/api/breeders/Breeder';
import { dayAt, dayText, midnight, thisDay } from '#/core/dates/Day';
import { readWeight } from '#/core/weights/readWeight';
import { weightText } from '#/core/weights/weightText';
import { amountIn, unitOf, type Weight } from '#/core/weights/weightUnits';
import type { WeightEntry } from './WeightEntry';

const nameOf = ({ day, weight }: Pick<WeightEntry, 'day' | 'weight'>) =>
  `${day?.iso ?? ''} ${Math.round(amountIn('Ounces', weight))}`;

/** Equal ones of a list are told apart by their count. */
function namesInOrder() {
  const counts = new Map<string, number>();
  return (weighing: Parameters<typeof nameOf>[0]) => {
    const name = nameOf(weighing);
    const count = counts.get(name) ?? 0;
    counts.set(name, count + 1);
    return count ? `${name} ${count}` : name;
  };
}

/**
 * The weighings of a record's parallel lists. Each is named by its day and weight, whatever the unit: the lists have
 * nothing else by which a later answer of the server could tell which of them a user has changed.
 */
export function entriesOf(
  weighings: readonly Pick<WeightEntry, 'weight' | 'text'>[],
  moments: readonly (number | null)[] | null | undefined,
): WeightEntry[] {
  const nextName = namesInOrder();
  return weighings.map((weighing, index) => {
    const at = moments?.[index] ?? null;
    const day = at ? dayAt(at) : thisDay();
    return { id: nextName({ day, ...weighing }), day: day.iso ? day : null, at, ...weighing };
  });
}

/**
 * A user's list for a save: each gets the name under which it will be read, so that another save finds it when the
 * answer to this one is lost. Of two equal ones, the second has the name of the first when that was deleted.
 */
export function namedAsStored(entries: readonly WeightEntry[]): WeightEntry[] {
  const nextName = namesInOrder();
  return entries.map((entry) => ({ ...entry, id: nextName(entry) }));
}

/** The weighings of a breeder as an editor lists them. Those whose day is unreadable come last. */
export function readWeights(record: Pick<Breeder, 'weight' | 'weight_date' | 'weight_unit'>): WeightEntry[] {
  const unit = unitOf(record.weight_unit);
  const weighings = (record.weight || []).map((value) => ({
    weight: { amount: readWeight(value), unit },
    text: unit === 'Pound/Ounces' ? weightText(value) : value,
  }));
  const entries = entriesOf(weighings, record.weight_date);
  return [...entries.filter(({ day }) => day), ...entries.filter(({ day }) => !day)];
}

/** The moments of weighings as the server keeps them: untouched ones as they came, whatever the time zone here. */
export const momentsOf = (entries: readonly WeightEntry[]) =>
  entries.map(({ at, day }) => (at === undefined ? day && midnight(day).getTime() : at));

/** The weighings as the server keeps them: in the record's unit, or as the account writes them for one without. */
export const writeWeights = (entries: readonly WeightEntry[], unit?: string | null) => ({
  weight: entries.map(({ weight }): number | Weight => (unit ? amountIn(unitOf(unit), weight) : weight)),
  weight_date: momentsOf(entries),
});

/** The weighing as the list of an editor has always travelled. The server reads the lists above. */
export const listedWeight = ({ day, weight, text, isNew }: WeightEntry, id: number) => ({
  ...{ id, date: dayText(day), weight: text },
  ...(weight.unit === 'Pound/Ounces' && { pounds: weight.amount }),
  ...(isNew && { isNew }),
});
