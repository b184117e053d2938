import { LitterFilter } from '#/core/enums/listChoices';
import { AppEventBus, EventSubscription } from './events';

/** Kits have come or gone: the lists of litters start over with the active ones. */
export const showActiveLitters = () =>
  AppEventBus.publish(EventSubscription.LitterEvents, { type: LitterFilter.Enum.Active });
