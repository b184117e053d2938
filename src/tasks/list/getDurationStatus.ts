import { daysBetween } from '#/core/dates/days';
import { readUserDate } from '#/core/dates/userDate';
import { palette } from '#/ui/core/palette';

const urgent = palette.danger;

/** How soon a task is due; nothing when that is more than a week away. */
export function getDurationStatus(date: string, today: Date) {
  const day = readUserDate(date);
  if (!day) return null;
  const days = daysBetween(today, day);
  if (days > 7) return null;
  if (days < 0) return { text: 'expired', color: urgent };
  if (days === 0) return { text: 'today', color: urgent };
  return days === 1 ? { text: '1 day', color: urgent } : { text: `${days} days`, color: palette.warning };
}
