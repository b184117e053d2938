import { isFeatureOn } from '#/core/settings/GlobalSettings';
import { ensureOwnFarm, setFarmSwitcher } from './ownFarmCheck';

jest.mock('#/core/settings/GlobalSettings', () => ({ isFeatureOn: jest.fn() }));

test('where the server stands is made sure of once a minute, also where no other farm is known', async () => {
  jest.mocked(isFeatureOn).mockReturnValue(true);
  // The check succeeds without a request, as for an account with a single farm.
  const move = jest.fn(async () => null);
  setFarmSwitcher(move);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  const countAt = async (second: number) => {
    clock.mockReturnValue(second * 1000);
    await ensureOwnFarm();
    return move.mock.calls.length;
  };
  expect([await countAt(0), await countAt(59), await countAt(61), await countAt(90)]).toEqual([1, 1, 2, 2]);
});
