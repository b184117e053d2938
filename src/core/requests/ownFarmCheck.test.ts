import { platformFetch } from '#/platform/http';
import { post } from './endpoints';
import { ensureOwnFarm, ownFarmCheck, setFarmSwitcher } from './ownFarmCheck';

jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/core/settings/GlobalSettings', () => ({ GlobalSettings: {}, isFeatureOn: jest.fn(() => true) }));

test('where the server stands is made sure of once a minute, also where no other farm is known', async () => {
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

test('a record leaves within half a minute of the check, also when the check of the formats takes long', async () => {
  let second = 1000;
  jest.spyOn(Date, 'now').mockImplementation(() => second * 1000);
  let checkedAt = 0;
  setFarmSwitcher(async () => {
    checkedAt = second;
    return null;
  });
  let age = Infinity;
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    if (address.includes('getDataCurrent')) second += 15;
    else age = second - checkedAt;
    return new Response('{}', { headers: { 'content-type': 'application/json' } });
  });
  await ownFarmCheck.ensure();
  second += 25;
  await post('admin/litters', { born: { iso: '2026-01-02' } });
  expect(age).toBeLessThanOrEqual(30);
});
