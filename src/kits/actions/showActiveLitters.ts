import { LitterFilter } from '#/core/enums/listChoices';
import { AppEventBus, EventSubscription } from '#/core/events';

/** A kit has come or gone: the lists of litters begin anew with the active ones. */
export const showActiveLitters = () =>
  AppEventBus.publish(EventSubscription.LitterEvents, { type: LitterFilter.Enum.Active });
