import type { Day } from '#/core/dates/Day';
import type { Weight } from '#/core/weights/weightUnits';

/** One weighing in the list that an editor shows. */
export type WeightEntry = {
  /** Unique within the list. A stored weighing has the same one whenever and wherever it is read. */
  id: string;
  /** Null when it is unknown. */
  day: Day | null;
  /** The moment that the record stores for it; undefined once the user has chosen another day. */
  at?: number | null;
  weight: Weight;
  /** The weight as it was stored or typed, or as "2 lbs 3 oz". */
  text: number | string;
  isNew?: boolean;
};
