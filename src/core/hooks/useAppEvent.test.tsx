/*
 * Mounts the hook for the litter topic and publishes three events, one before a rerender, one
 * after it and one after the unmount, to see which handler hears them.
 */
import { renderHook } from '@testing-library/react-native';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';

test('the newest handler hears events until the component goes', () => {
  const heard: string[] = [];
  const screen = renderHook(
    ({ tab }: { tab: string }) =>
      useAppEvent(EventSubscription.LitterEvents, ({ type }) => heard.push(`${type} on ${tab}`)),
    { initialProps: { tab: 'first' } },
  );
  AppEventBus.publish(EventSubscription.LitterEvents, { type: 'All' });
  screen.rerender({ tab: 'second' });
  AppEventBus.publish(EventSubscription.LitterEvents, { type: 'All' });
  screen.unmount();
  // Must add nothing, so three events leave two entries.
  AppEventBus.publish(EventSubscription.LitterEvents, { type: 'All' });

  expect(heard).toEqual(['All on first', 'All on second']);
});
