import { LitterService } from '#/api/litters/LitterService';
import { clearAsync, setActiveFarm, setFarmCount } from '#/api/LocalCache';
import { setFarmSwitcher } from '#/core/requests/ownFarmCheck';
import { SetGlobalSettings } from '#/core/settings/GlobalSettings';
import { platformFetch } from '#/platform/http';
import { activateOwnFarm, switchToOwnFarm } from './switchToOwnFarm';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/secureStore', () => ({
  getSecret: async () => 'session=1',
  removeSecret: async () => {},
}));

const own = { id: 7, name: 'Old Mill' };
const another = { id: 8, name: 'Hill' };
const litter = 'litters/5';

/** What reaches the server before and after it answers about farms. */
async function ask(farmAnswer: [status: number, body: unknown]) {
  const sent: string[] = [];
  let answerFarms = () => {};
  const answered = new Promise<void>((resolve) => (answerFarms = resolve));
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    const path = address.replace(/^.*?admin\/|\?.*/g, '');
    sent.push(path);
    const isFarm = path.startsWith('farms');
    if (isFarm) await answered;
    const [status, body] = isFarm ? farmAnswer : [200, { id: 5 }];
    return new Response(JSON.stringify(body), { status, headers: { 'content-type': 'application/json' } });
  });
  const asking = LitterService.getLitter(5);
  await new Promise((resolve) => setTimeout(resolve, 20));
  const before = [...sent];
  answerFarms();
  return { before, after: sent, answer: await asking };
}

beforeEach(async () => {
  await clearAsync();
  setFarmSwitcher(switchToOwnFarm);
});

const list = (...data: object[]): [number, unknown] => [200, { farms: { data } }];

test.each<[string, 'on' | 'off', typeof own | null, number | null, [number, unknown], string[], string[]]>([
  ['no farm feature', 'off', own, 2, list(own), [litter], [litter]],
  ['no farms', 'on', null, 0, list(), ['farms', litter], ['farms', litter]],
  ['one farm', 'on', own, 1, list(own), ['farms', litter], ['farms', litter]],
  ['several', 'on', own, 2, [200, {}], ['farms/list'], ['farms/list', litter]],
  ['several, and the server is down', 'on', own, 2, [503, {}], ['farms/list'], ['farms/list']],
  ['nothing known', 'on', null, null, list(own, another), ['farms'], ['farms', 'farms/list', litter]],
])('records of an account with %s', async (_name, feature, farm, count, reply, before, after) => {
  SetGlobalSettings('', '', '', '', '', {}, [
    { key: 'farm_management', status: feature === 'on' ? 'active' : 'inactive' },
  ]);
  if (farm) await setActiveFarm(farm);
  await setFarmCount(count as number);
  const asked = await ask(reply);
  expect([asked.before, asked.after]).toEqual([before, after]);
  expect(asked.answer.ok).toBe(after.includes(litter));
});

test('a farm that another device has added moves nobody away from the only one', async () => {
  await setActiveFarm(own);
  await setFarmCount(1);
  await ask(list(another, own));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect((await ask([200, {}])).before).toEqual(['farms/list']);
});

test('an app that stays in front all day goes back to its farm, whoever has signed in meanwhile', async () => {
  await setActiveFarm(own);
  await setFarmCount(2);
  await ask([200, {}]);
  expect((await ask([200, {}])).before).toEqual([litter]);
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 61_000);
  expect((await ask([200, {}])).before).toEqual(['farms/list']);
  clock.mockRestore();
});

test('a server that is down when waiting work asks for the farm is no proof of being there', async () => {
  await setActiveFarm(own);
  await setFarmCount(2);
  const start = Date.now();
  const clock = jest.spyOn(Date, 'now').mockReturnValue(start);
  await ask([200, {}]);
  clock.mockReturnValue(start + 50_000);
  jest.mocked(platformFetch).mockResolvedValue(new Response('{}', { status: 503 }));
  expect(await activateOwnFarm()).toBe(false);
  clock.mockReturnValue(start + 61_000);
  expect((await ask([200, {}])).before).toEqual(['farms/list']);
  clock.mockRestore();
});

test('a switch that a weak line swallows is sent again, and holds up nobody for long', async () => {
  await setActiveFarm(own);
  await setFarmCount(2);
  const sent: string[] = [];
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    sent.push(address.replace(/^.*?admin\/|\?.*/g, ''));
    if (sent.length === 1) await new Promise(() => {});
    return new Response('{"id":5}', { headers: { 'content-type': 'application/json' } });
  });
  jest.useFakeTimers();
  const asking = LitterService.getLitter(5);
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();
  expect((await asking).ok).toBe(true);
  expect(sent).toEqual(['farms/list', 'farms/list', litter]);
});
