import type { Kit } from '#/api/kits/Kit';
import { daysBetween, today } from '#/core/dates/days';
import { dayAt } from '#/core/dates/Day';
import { amountIn, unitOf, type Weight } from '#/core/weights/weightUnits';

/** A kit keeps the unit in which it was first weighed, whatever the user's is now. One without has the user's. */
export const kitUnit = ({ weight_unit_short }: Partial<Kit>) => unitOf(weight_unit_short);

export const isInPounds = (kit: Partial<Kit>) => kitUnit(kit) === 'Pound/Ounces';

/** A weight as it goes to the server: in the kit's unit, or as the account writes it for a kit without. */
export const sentWeight = (kit: Partial<Kit>, weight: Weight): number | Weight =>
  kit.weight_unit_short ? amountIn(kitUnit(kit), weight) : weight;

/** One of the parallel lists of a kit's weighings, from the oldest day to the newest. One without a date was today. */
function byDay<Entry>({ weight_date }: Kit, list: readonly Entry[] | null | undefined) {
  const now = today();
  return (
    (list ?? [])
      .map((entry, id) => ({ id, entry, at: new Date(weight_date?.[id] || now) }))
      // Of one day, the newest is listed first.
      .reverse()
      .sort((one, other) => daysBetween(other.at, one.at))
  );
}

/** What the kit weighed last, as `list` tells it: `weight` in numbers, `weight_slug_array` in words. */
export const latestOf = <Entry>(kit: Kit, list: readonly Entry[] | null | undefined) =>
  byDay(kit, list).at(-1)?.entry;

/** The weighings as they go with a kit to its buyer. */
export const weightHistory = (kit: Kit) =>
  byDay(kit, kit.weight_slug_array).map(({ id, entry, at }) => ({
    id,
    weight: entry,
    date: dayAt(at),
    ...(isInPounds(kit) && { pounds: kit.weight?.[id] }),
  }));
