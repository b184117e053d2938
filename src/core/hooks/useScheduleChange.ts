import { EventSubscription } from '#/core/events';
import { useAppEvent } from './useAppEvent';

/** Events of these types only open another tab of the task list. */
const filters = ['archived', 'plans', 'plans - Missed', 'plans - Birthed'];

/** Calls `reload` when tasks were changed elsewhere. */
export function useScheduleChange(reload: () => void) {
  useAppEvent(EventSubscription.ScheduleEvents, ({ type }) => {
    if (!filters.includes(type)) reload();
  });
}
