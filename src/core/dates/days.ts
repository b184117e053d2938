/** Local midnight of this day. */
export function today() {
  return addDays(new Date(), 0);
}

/** Local midnight of the day that lies so many days after the given one. */
export function addDays(date: Date, days: number) {
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() + days);
}

const dayNumber = (date: Date) =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / (24 * 60 * 60 * 1000);

/** Calendar days between two moments. A day of 23 or 25 hours, when the clocks change, counts as one. */
export function daysBetween(from: Date, to: Date) {
  return dayNumber(to) - dayNumber(from);
}
