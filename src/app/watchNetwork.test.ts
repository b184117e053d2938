/*
 * Runs `watchNetwork` against a faked server, clock and network report, to pin down when waiting
 * work is sent, when screens and settings ask again, and whose failure is shown. The first two
 * tests report no network state and rely on the 30 s interval alone; the last two call the
 * callback that was handed to `watchReachability`. Fake timers come before the watcher in each
 * test, so that its interval runs on the fake clock.
 */
import { AppEventBus, EventSubscription } from '#/core/events';
import { post } from '#/core/requests/endpoints';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { unsentJobs } from '#/offline/unsentJobs';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { type Reachability, watchReachability } from '#/platform/network';
import type { Task } from '#/api/tasks/Task';
import { watchNetwork } from './watchNetwork';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/network', () => ({
  watchReachability: jest.fn(() => () => {}),
  isReachable: async () => true,
}));
jest.mock('#/platform/secureStore', () => ({ getSecret: async () => 'session=1' }));

test('after an outage, waiting work leaves although nobody touches the app', async () => {
  const server = jest.mocked(platformFetch);
  const methods = () => server.mock.calls.map(([, init]) => init?.method);
  server.mockImplementation(async () => new Response(null, { status: 502 }));
  await storeSettings({ user: { id: 1 } as User });
  jest.useFakeTimers();
  const stop = watchNetwork(() => {});
  // Two ticks of the interval, at 30 and 60 s, find an empty queue, for which not even a HEAD may
  // leave.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(methods()).toEqual([]);

  await addToQueue('', OFFLINETYPE.TASKDONE, { id: 5 } as Task, { id: 5, isClosed: 0 });
  await jest.advanceTimersByTimeAsync(60_000);
  // 502 is not below 500, so `isServerUp` says no at both ticks and the job stays in the queue.
  expect(methods()).toEqual(['HEAD', 'HEAD']);

  server.mockImplementation(async () => new Response(null, { status: 204 }));
  await jest.advanceTimersByTimeAsync(30_000);
  expect(methods()).toEqual(['HEAD', 'HEAD', 'HEAD', 'GET']);
  expect(await unsentJobs()).toEqual([]);
  stop();
  jest.useRealTimers();
});

test('work that leaves by itself fails without a word, but not what is saved meanwhile', async () => {
  jest.mocked(showAlert).mockClear();
  jest.useFakeTimers();
  const server = jest.mocked(platformFetch).mockClear();
  const isTried = () => server.mock.calls.some(([address]) => address.includes('events/6'));
  // HEAD succeeds, so the queue starts. The job's GET fails only after 20 s, which leaves time to
  // save something else.
  server.mockImplementation(async (_, init) => {
    if (init?.method === 'HEAD') return new Response(null, { status: 204 });
    if (init?.method === 'GET') await new Promise((resolve) => setTimeout(resolve, 20_000));
    throw new Error('Network request failed');
  });
  const stop = watchNetwork(() => {});
  await jest.advanceTimersByTimeAsync(0);
  await addToQueue('', OFFLINETYPE.TASKDONE, { id: 6 } as Task, { id: 6, isClosed: 0 });
  // Steps of one second end soon after the GET has left; one long step could miss the time in
  // which it hangs.
  while (!isTried()) await jest.advanceTimersByTimeAsync(1000);
  const saving = post('admin/breeders', { name: 'Hazel' }).catch(() => null);
  await jest.advanceTimersByTimeAsync(60_000);
  await saving;
  // The one alert is the save's: two would mean that the queue spoke as well, none that its
  // silence spread to the save.
  expect(showAlert).toHaveBeenCalledTimes(1);
  stop();
  jest.useRealTimers();
});

// Measured against the 3 s of `patience`: 1 s without an answer is no outage, 14 s is one, and a
// plain `false` is one at once.
test.each<[string, first: Reachability, seconds: number, isAsked: boolean]>([
  ['with internet', true, 1, false],
  ['where the system finds out a moment later', null, 1, false],
  ['where nobody knows for long', null, 14, true],
  ['without internet', false, 1, true],
])('after a start %s, screens and settings ask again as needed', async (_name, first, seconds, isAsked) => {
  jest.useFakeTimers();
  const server = jest.mocked(platformFetch).mockClear();
  server.mockImplementation(async () => new Response(null, { status: 204 }));
  const wake = jest.fn();
  const waking = AppEventBus.subscribe(EventSubscription.NoNetwork, wake);
  const stop = watchNetwork(() => {});
  // The mock keeps the calls of earlier tests, so the callback of this watcher is the last one.
  const tell = jest.mocked(watchReachability).mock.lastCall![0];
  tell(first);
  await jest.advanceTimersByTimeAsync(seconds * 1000);
  tell(true);
  await jest.advanceTimersByTimeAsync(5000);
  const asksSettings = server.mock.calls.some(([address]) => address.includes('getDataCurrent'));
  expect([wake.mock.calls.length, asksSettings]).toEqual([Number(isAsked), isAsked]);
  stop();
  waking.remove();
  jest.useRealTimers();
});

test('a save does not wait for the settings that were asked for with the return of the network', async () => {
  jest.useFakeTimers();
  const server = jest.mocked(platformFetch).mockClear();
  server.mockImplementation(async () => new Response(null, { status: 204 }));
  // Only the first request hangs for good, the one `learnSettings` sends.
  server.mockImplementationOnce(() => new Promise(() => {}));
  const stop = watchNetwork(() => {});
  const tell = jest.mocked(watchReachability).mock.lastCall![0];
  tell(false);
  tell(true);
  await jest.advanceTimersByTimeAsync(1000);
  void post('admin/ledger', { date: { iso: '2026-03-01' } });
  await jest.advanceTimersByTimeAsync(1000);
  const addresses = server.mock.calls.map(([address]) => address.replace(/.*admin.|\?.*/g, ''));
  // The second settings request belongs to the save, which asks anew instead of joining the one
  // that hangs.
  expect(addresses).toEqual([
    'users/settings/getDataCurrent',
    'users/settings/getDataCurrent',
    expect.stringMatching('^ledger'),
  ]);
  stop();
  jest.useRealTimers();
});
