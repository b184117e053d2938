/** The unit of a dose. */
export const DosageWeightType = [{ name: 'ml' }, { name: 'litter' }, { name: 'oz' }] as const;

/** The unit of the body weight that a dose is meant for. */
export const DosageWeight2Type = [
  { name: 'lbs' },
  { name: 'oz' },
  { name: 'kg' },
  { name: 'grams' },
] as const;

/** The unit of a treatment's schedule and of its withdrawal period. */
export const ScheduleType = [
  { name: 'days' },
  { name: 'weeks' },
  { name: 'months' },
  { name: 'years' },
] as const;
