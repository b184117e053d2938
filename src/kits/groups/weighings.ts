import type { Kit } from '#/api/kits/Kit';
import { today } from '#/core/dates/days';
import { userDate } from '#/core/dates/userDate';

type Weighed = Pick<Kit, 'weight' | 'weight_date' | 'weight_slug_array' | 'weight_unit_short'>;

/** The weighings of a kit from the oldest to the newest. One without a date was today. */
function weighingsOf({ weight, weight_date, weight_slug_array }: Weighed) {
  return (
    (weight_slug_array ?? [])
      .map((text, id) => ({ id, text, at: weight_date?.[id] ?? today().getTime(), weight: weight?.[id] }))
      // Of one day, the newest is listed first.
      .reverse()
      .sort((one, other) => one.at - other.at)
  );
}

/** What the kit weighed last, in words. */
export const latestWeight = (kit: Weighed) => weighingsOf(kit).at(-1)?.text;

/** The weighings as they go with a kit to its buyer. */
export const weightHistory = (kit: Weighed) =>
  weighingsOf(kit).map(({ id, text, at, weight }) => ({
    id,
    weight: text,
    date: userDate(at),
    ...(kit.weight_unit_short === 'lbs-oz' && { pounds: weight }),
  }));
