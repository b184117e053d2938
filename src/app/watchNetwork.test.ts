import { post } from '#/core/requests/endpoints';
import { storeSettings } from '#/core/settings/currentSettings';
import type { User } from '#/core/settings/UserSettings';
import { addToQueue } from '#/offline/addToQueue';
import { OFFLINETYPE } from '#/offline/OfflineQueueJob';
import { unsentJobs } from '#/offline/unsentJobs';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import type { Task } from '#/api/tasks/Task';
import { watchNetwork } from './watchNetwork';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));
jest.mock('#/platform/network', () => ({ watchReachability: () => () => {}, isReachable: async () => true }));
jest.mock('#/platform/secureStore', () => ({ getSecret: async () => 'session=1' }));

test('after an outage, waiting work leaves although nobody touches the app', async () => {
  const server = jest.mocked(platformFetch);
  const methods = () => server.mock.calls.map(([, init]) => init?.method);
  server.mockImplementation(async () => new Response(null, { status: 502 }));
  await storeSettings({ user: { id: 1 } as User });
  jest.useFakeTimers();
  const stop = watchNetwork(() => {});
  await jest.advanceTimersByTimeAsync(60_000);
  expect(methods()).toEqual([]);

  await addToQueue('', OFFLINETYPE.TASKDONE, { id: 5 } as Task, { id: 5, isClosed: 0 });
  await jest.advanceTimersByTimeAsync(60_000);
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
  server.mockImplementation(async (_, init) => {
    if (init?.method === 'HEAD') return new Response(null, { status: 204 });
    if (init?.method === 'GET') await new Promise((resolve) => setTimeout(resolve, 20_000));
    throw new Error('Network request failed');
  });
  const stop = watchNetwork(() => {});
  await jest.advanceTimersByTimeAsync(0);
  await addToQueue('', OFFLINETYPE.TASKDONE, { id: 6 } as Task, { id: 6, isClosed: 0 });
  while (!isTried()) await jest.advanceTimersByTimeAsync(1000);
  const saving = post('admin/breeders', { name: 'Hazel' }).catch(() => null);
  await jest.advanceTimersByTimeAsync(60_000);
  await saving;
  expect(showAlert).toHaveBeenCalledTimes(1);
  stop();
  jest.useRealTimers();
});
