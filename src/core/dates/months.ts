/** The app speaks English, whatever the device does. */
export const monthNames = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
];

export const shortDayNames = ['SUN', 'MON', 'TUE', 'WED', 'THU', 'FRI', 'SAT'];

export const monthName = (day: Date) => monthNames[day.getMonth()] ?? '';

/** The first day of the month that lies so many months after that of the given day. */
export function addMonths(day: Date, months: number) {
  return new Date(day.getFullYear(), day.getMonth() + months, 1);
}

/** The whole weeks, from Sunday on, that a month touches. */
export function monthWeeks(month: Date): Date[][] {
  const first = addMonths(month, 0);
  const lead = first.getDay();
  const length = new Date(first.getFullYear(), first.getMonth() + 1, 0).getDate();
  return Array.from({ length: Math.ceil((lead + length) / 7) }, (_, week) =>
    Array.from(
      { length: 7 },
      (_day, day) => new Date(first.getFullYear(), first.getMonth(), 1 - lead + week * 7 + day),
    ),
  );
}
