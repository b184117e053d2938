import { monthName } from './months';

const dayNames = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday'];

function ordinal(day: number) {
  const ending = day > 10 && day < 14 ? 'th' : ['th', 'st', 'nd', 'rd'][day % 10];
  return `${day}${ending ?? 'th'}`;
}

/** A day in full, such as "Friday December 20th 2024". */
export function longDay(day: Date) {
  return `${dayNames[day.getDay()]} ${monthName(day)} ${ordinal(day.getDate())} ${day.getFullYear()}`;
}
