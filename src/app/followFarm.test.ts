/*
 * Drives `followFarm` through two absences, with the app state listener caught in a variable and
 * `Date.now` under the test's control. A `NoNetwork` event and the mocked `askSettings` tell
 * whether the return counted as long.
 */
import { AppState, type AppStateStatus } from 'react-native';

import { AppEventBus, EventSubscription } from '#/core/events';
import { askSettings } from '#/core/settings/askSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { followFarm } from './followFarm';

jest.mock('#/core/requests/ownFarmCheck', () => ({
  ownFarmCheck: { invalidate: () => {} },
  ensureOwnFarm: async () => null,
}));
jest.mock('#/core/settings/askSettings', () => ({ askSettings: jest.fn(async () => null) }));

test('After a night in a pocket the screens ask for what others have done, and not after each look elsewhere', async () => {
  let turn = (_: AppStateStatus) => {};
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    turn = listener as typeof turn;
    return { remove: () => {} } as ReturnType<typeof AppState.addEventListener>;
  });
  jest.spyOn(TokenStorage, 'getAccessToken').mockResolvedValue('token');
  const clock = jest.spyOn(Date, 'now');
  const woken = jest.fn();
  AppEventBus.subscribe(EventSubscription.NoNetwork, woken);
  followFarm();
  const leaveFor = async (minutes: number) => {
    // Zero is a real moment here, which `followFarm` must tell from null.
    clock.mockReturnValue(0);
    turn('background');
    clock.mockReturnValue(minutes * 60_000);
    turn('active');
    // Lets the awaits in `comeBack` finish before anything is expected.
    await new Promise(setImmediate);
  };

  await leaveFor(1);
  expect(woken).not.toHaveBeenCalled();
  // 480 minutes are 28,800,000 ms, over the limit of 600,000; the one minute before was 60,000.
  await leaveFor(8 * 60);
  expect(woken).toHaveBeenCalledTimes(1);
  expect(askSettings).toHaveBeenCalledTimes(1);
});
