import type { Breeder } from '#/api/breeders/Breeder';
import { dayAt, dayText, midnight, momentOn, thisDay } from '#/core/dates/Day';
import { readWeight } from '#/core/weights/readWeight';
import { weightText } from '#/core/weights/weightText';
import { amountIn, unitOf, type Weight } from '#/core/weights/weightUnits';
import type { WeightEntry } from './WeightEntry';

const nameOf = ({ day, weight }: Pick<WeightEntry, 'day' | 'weight'>) =>
  `${day?.iso ?? ''} ${Math.round(amountIn('Ounces', weight))}`;

/** Numbers equal weighings of a list, so that each name is unique. */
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
 * The weighings of a record, which the server stores as parallel lists without ids. Each gets its day and weight as
 * its id, whatever the unit, so that one that the user has changed is found again in a later answer.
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
 * Gives each entry the id that it will have when it is read back, so that a second save finds it if the answer to the
 * first is lost. If the first of two equal weighings was deleted, the second takes its id.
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

/** The moments of weighings for the server. Untouched ones stay as they came, whatever the time zone here. */
export function momentsOf(entries: readonly WeightEntry[]) {
  const now = Date.now();
  // The first weighings of an animal need no time. So a new one that is saved again after a lost answer is the same.
  const isFirst = entries.every(({ at }) => at === undefined);
  return entries.map(({ at, day, isNew }) => {
    if (at !== undefined || !day) return at ?? null;
    return isNew && !isFirst ? momentOn(day, now) : midnight(day).getTime();
  });
}

/** The weighings for the server: in the record's unit, or in the account's if the record has none. */
export const writeWeights = (entries: readonly WeightEntry[], unit?: string | null) => ({
  weight: entries.map(({ weight }): number | Weight => (unit ? amountIn(unitOf(unit), weight) : weight)),
  weight_date: momentsOf(entries),
});

/** A weighing in an older form, which requests still contain. The server reads the lists of `writeWeights`. */
export const listedWeight = ({ day, weight, text, isNew }: WeightEntry, id: number) => ({
  ...{ id, date: dayText(day), weight: text },
  ...(weight.unit === 'Pound/Ounces' && { pounds: weight.amount }),
  ...(isNew && { isNew }),
});
