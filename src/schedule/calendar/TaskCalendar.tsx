import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { PlainPart } from '#/ui/core/PlainPart';

export type TaskCalendarProps = {
  navigation: AppNavigation;
};

/** Not built yet. */
export function TaskCalendar(_props: TaskCalendarProps) {
  return <PlainPart title="TaskCalendar" />;
}
