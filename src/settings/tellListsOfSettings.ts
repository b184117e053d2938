import { AppEventBus, EventSubscription } from '#/core/events';

/** What the lists show depends on units, dates and purposes: they ask again after those have changed. */
export function tellListsOfSettings() {
  AppEventBus.publish(EventSubscription.LitterEvents, { type: 'All' });
  AppEventBus.publish(EventSubscription.ScheduleEvents, { type: 'all' });
  AppEventBus.publish(EventSubscription.BreederEvents, { type: 'All' });
  AppEventBus.publish(EventSubscription.LedgersEvents, { type: 'All' });
  AppEventBus.publish(EventSubscription.NavigationEvent);
  AppEventBus.publish(EventSubscription.RefreshDashboard);
}
