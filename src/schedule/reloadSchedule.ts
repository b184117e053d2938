import { AppEventBus, EventSubscription } from '#/core/events';

/** Tasks have come, gone or changed: every view of them asks again. */
export const reloadSchedule = () => AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
