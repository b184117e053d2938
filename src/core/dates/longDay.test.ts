import { longDay } from './longDay';

test.each([
  [new Date(2024, 11, 20), 'Friday December 20th 2024'],
  [new Date(2026, 1, 1), 'Sunday February 1st 2026'],
  [new Date(2026, 4, 11), 'Monday May 11th 2026'],
  [new Date(2026, 4, 13), 'Wednesday May 13th 2026'],
  [new Date(2026, 4, 22), 'Friday May 22nd 2026'],
  [new Date(2026, 4, 23), 'Saturday May 23rd 2026'],
])('%s', (day, text) => expect(longDay(day)).toBe(text));
