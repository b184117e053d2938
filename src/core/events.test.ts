import { AppEventBus, EventSubscription } from '#/core/events';

const { BreederEvents, LitterEvents } = EventSubscription;

test('an event reaches every listener of its topic, past one that fails and not one that has left', () => {
  const heard: string[] = [];
  const reported = jest.spyOn(console, 'error').mockImplementation();
  const subscriptions = [
    AppEventBus.subscribe(BreederEvents, () => {
      subscriptions[2]?.remove();
      throw new Error('a screen in trouble');
    }),
    AppEventBus.subscribe(BreederEvents, ({ type }) => heard.push(`list ${type}`)),
    AppEventBus.subscribe(BreederEvents, () => heard.push('a screen that has gone')),
    AppEventBus.subscribe(LitterEvents, () => heard.push('litters')),
  ];

  AppEventBus.publish(BreederEvents, { type: 'Active' });

  expect(heard).toEqual(['list Active']);
  expect(reported).toHaveBeenCalledTimes(1);
  subscriptions.forEach((subscription) => subscription.remove());
  reported.mockRestore();
});
