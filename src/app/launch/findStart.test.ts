/*
 * Runs `findStart` against a faked server, network and push service, while settings, token and
 * queue go through the app's own code. Each test fills `server` with replies by path, and the
 * mocked `platformFetch` gives them out. The table checks the answer for mixes of token, stored
 * settings, reachability and reply; the tests after it follow the offline queue and the
 * registrations across several starts.
 */
import { waitFor } from '@testing-library/react-native';

import { getActiveFarm, getFCMToken } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { ownFarmCheck } from '#/core/requests/ownFarmCheck';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { deviceStorage } from '#/core/storage/deviceStorage';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { executeQueue } from '#/offline/queue';
import { getQueueHistory } from '#/offline/queueHistory';
import { showAlert } from '#/platform/alert';
import { chatUser } from '#/platform/chatUser';
import { platformFetch } from '#/platform/http';
import { isReachable } from '#/platform/network';
import { applyAccount } from '#/state/session/account';
import { startSession } from '#/state/session/startSession';
import { findStart, type Start } from './findStart';

jest.mock('#/platform/secureStore', () => jest.requireActual('#/platform/secureStore.web'));
jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn(), clearCookies: async () => {} }));
jest.mock('#/platform/network', () => ({ isReachable: jest.fn() }));
jest.mock('#/platform/push', () => ({
  isPushPermitted: async () => true,
  registerForPush: async () => {},
  pushToken: async () => 'push token',
  deletePushToken: async () => {},
  onPushTokenChange: () => () => {},
}));

/**
 * The currency tells whose settings are in force: EUR the stored ones, GBP the server's.
 */
const cached = { user: { id: 7, email: 'ann@barn.example', currency: 'EUR' } as User };
const fresh = { user: { ...cached.user, currency: 'GBP' } };

/**
 * 'offline' fails at once, 'lost' only after 200 ms.
 */
type Reply = [status: number, body: unknown] | 'offline' | 'lost';
let server: Record<string, Reply>;

const fetchMock = jest.mocked(platformFetch);
/**
 * Keeps only the path after `/server/`, without the query, and sorts the list, since requests sent
 * side by side have no fixed order.
 */
const asked = () =>
  fetchMock.mock.calls.map(([address]) => address.replace(/^.*?\/server\/|\?.*/g, '')).sort();

beforeEach(async () => {
  jest.clearAllMocks();
  // Certain at once, so that only the table, which replaces this, has to wait for the network.
  jest.spyOn(NetworkStatus, 'whenCertain').mockResolvedValue(true);
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  await deviceStorage.clear();
  ownFarmCheck.invalidate();
  server = {};
  fetchMock.mockImplementation(async (address) => {
    // A key of `server` may match any part of the address. A request without an entry gets a 422,
    // so a test lists only the replies that matter to it.
    const reply = Object.entries(server).find(([path]) => address.includes(path))?.[1] ?? [422, {}];
    if (reply === 'lost') await new Promise((resolve) => setTimeout(resolve, 200));
    if (typeof reply === 'string') throw new Error('Network request failed');
    const headers = { 'content-type': 'application/json' };
    return new Response(JSON.stringify(reply[1]), { status: reply[0], headers });
  });
});

const home = [200, fresh] as Reply;
const noAccount = [200, {}] as Reply;
const expired = [401, {}] as Reply;

// Whether home opens early depends on what comes first. Where nobody knows of a network,
// `whenCertain` gives up after 100 ms: a request that failed before then leads to the schedule,
// while a lost one, due at 200 ms, is still awaited, so home opens. An expired session that is
// found before the network is certain keeps home closed.
test.each<
  [
    signedIn: 'signed in' | 'signed out',
    device: 'cached' | 'bare',
    reachable: boolean | null | 'soon',
    settings: Reply,
    start: Start,
    goesHomeAtOnce: boolean,
    currency: string | undefined,
  ]
>([
  ['signed out', 'cached', true, home, 'signIn', false, undefined],
  ['signed out', 'bare', false, 'offline', 'signIn', false, undefined],

  ['signed in', 'cached', true, home, 'home', true, 'GBP'],
  ['signed in', 'cached', true, 'offline', 'home', true, 'EUR'],
  ['signed in', 'cached', true, noAccount, 'home', true, 'EUR'],
  ['signed in', 'cached', true, expired, 'signIn', true, 'EUR'],
  ['signed in', 'cached', 'soon', 'offline', 'home', true, 'EUR'],
  ['signed in', 'cached', 'soon', expired, 'signIn', false, 'EUR'],
  ['signed in', 'cached', null, home, 'home', false, 'GBP'],
  ['signed in', 'cached', null, 'offline', 'schedule', false, 'EUR'],
  ['signed in', 'cached', null, 'lost', 'home', true, 'EUR'],
  ['signed in', 'cached', false, 'offline', 'schedule', false, 'EUR'],

  ['signed in', 'bare', true, home, 'home', false, 'GBP'],
  ['signed in', 'bare', true, noAccount, 'stuck', false, undefined],
  ['signed in', 'bare', null, 'offline', 'stuck', false, undefined],
  ['signed in', 'bare', false, 'offline', 'stuck', false, undefined],
])('%s, %s, reachable %s, settings %j: %s', async (signedIn, device, reachable, settings, start, ...then) => {
  const [goesHomeAtOnce, currency] = then;
  // `GlobalSettings` outlives a row; without this the currency of the row before would still be
  // there.
  applyAccount({ user: {} as User });
  if (signedIn === 'signed in') await TokenStorage.setAccessToken('session=1');
  if (device === 'cached') await storeSettings(cached);
  // 'soon' and null both begin as unknown. They part when `whenCertain` resolves after 100 ms, to
  // true or to null.
  jest.mocked(isReachable).mockResolvedValue(reachable === 'soon' ? null : reachable);
  const soon = new Promise<void>((resolve) => setTimeout(resolve, 100));
  jest.spyOn(NetworkStatus, 'whenCertain').mockImplementation(async () => {
    if (typeof reachable !== 'boolean') await soon;
    return reachable === 'soon' || reachable;
  });
  server = { getDataCurrent: settings };
  const goHome = jest.fn();

  expect(await findStart(goHome)).toBe(start);
  // Where a quick reply let `findStart` return first, a wrong call of `goHome` would come only
  // now.
  await soon;
  expect(goHome).toHaveBeenCalledTimes(goesHomeAtOnce ? 1 : 0);
  expect(GlobalSettings.Currency).toBe(currency);
  // An expired session leaves no token behind, while failed requests and replies without an
  // account keep it.
  expect(await TokenStorage.getAccessToken()).toBe(start === 'signIn' ? '' : 'session=1');
  if (start === 'signIn' && signedIn === 'signed in') {
    // 'Failed' comes before the alert that `findStart` itself shows.
    expect(jest.mocked(showAlert).mock.calls.map(([{ title }]) => title)).toEqual(['Failed', 'Login Error']);
    expect(chatUser()).toBeNull();
  }
});

test('work that a broken-off sign-in left behind is sent at the next start', async () => {
  jest.mocked(isReachable).mockResolvedValue(true);
  await storeSettings(cached);
  await TokenStorage.setAccessToken('session=1');
  await addToQueue('', OFFLINETYPE.TASKDONE, { id: 5, name: 'Nest box' } as Task, { id: 5, isClosed: 0 });
  server = { getDataCurrent: 'offline', close: [200, {}] };
  // The sign-in breaks off because its settings can't be fetched, with the job already in the
  // queue.
  await expect(startSession('session=2')).rejects.toThrow();

  server = { getDataCurrent: home, close: [200, {}] };
  await findStart(() => {});
  await executeQueue();
  await waitFor(async () => expect((await getQueueHistory())?.[0]?.status).toBe('Done'));
  expect(asked()).toContain('admin/events/5/close');
});

test('the start registers the device and picks the first farm, once the server has taken them', async () => {
  const farm = { id: 3, name: 'A Farm' };
  const features = [{ key: 'farm_management', status: 'active' }];
  await TokenStorage.setAccessToken('session=1');
  jest.mocked(isReachable).mockResolvedValue(true);
  // `findStart` returns without waiting for the farm check and the push registration.
  const settled = () => new Promise((resolve) => setTimeout(resolve, 20));
  const startAnew = async () => {
    // Has the farm check ask the server again, since its state outlives a start within one test.
    ownFarmCheck.invalidate();
    await findStart(() => {});
    await settled();
  };

  // Registration and farms have no entry yet and get the 422, so neither a farm nor a push token
  // may be stored.
  server = { getDataCurrent: [200, { ...fresh, features }] };
  await startAnew();
  expect([await getActiveFarm(), await getFCMToken()]).toEqual([null, null]);

  Object.assign(server, {
    'device/register': [200, { success: true }],
    'admin/farms': [200, { farms: { data: [farm] } }],
  });
  await startAnew();
  expect([await getActiveFarm(), await getFCMToken()]).toEqual([farm, 'push token']);

  // Only the third start is counted. With a push token stored, `onlyIfNone` leaves the
  // registration out, but the farms are asked for again.
  fetchMock.mockClear();
  await startAnew();
  expect(asked()).toEqual(['admin/farms', 'admin/users/settings/getDataCurrent']);
});
