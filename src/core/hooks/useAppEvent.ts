import { useEffect, useEffectEvent } from 'react';
import { AppEventBus, type EventPayload, type EventSubscription } from '#/core/events';

/** Listens to a topic while the component is mounted, always with its newest handler. */
export function useAppEvent<Topic extends EventSubscription>(
  topic: Topic,
  handler: (payload: EventPayload<Topic>) => void,
) {
  const onEvent = useEffectEvent(handler);
  useEffect(() => {
    const subscription = AppEventBus.subscribe(topic, (payload) => onEvent(payload));
    return () => subscription.remove();
  }, [topic]);
}
