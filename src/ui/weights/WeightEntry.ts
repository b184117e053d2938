/** One weighing in the list that an editor shows. */
export type WeightEntry = {
  /** Unique within the list. A stored weighing has the same one whenever and wherever it is read. */
  id: string;
  /** The day in the user's date format; empty when it is unknown. */
  date: string;
  /** As it was stored or typed, or as "2 lbs 3 oz". */
  weight: number | string;
  /** The total in ounces, where the weight is given in pounds and ounces. */
  pounds?: number;
  isNew?: boolean;
};
