import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';

/** These only ask for another tab of the task list. */
const filters = ['archived', 'plans', 'plans - Missed', 'plans - Birthed'];

/** Hears of tasks that were changed elsewhere. */
export function useScheduleChange(reload: () => void) {
  useAppEvent(EventSubscription.ScheduleEvents, ({ type }) => {
    if (!filters.includes(type)) reload();
  });
}
