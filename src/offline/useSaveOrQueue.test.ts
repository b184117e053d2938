import { act, renderHook } from '@testing-library/react-native';

import { clearAsync } from '#/api/LocalCache';
import type { Task } from '#/api/tasks/Task';
import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { platformFetch } from '#/platform/http';
import { OFFLINETYPE } from './OfflineQueueJob';
import { getQueueHistory } from './queueHistory';
import { useSaveOrQueue } from './useSaveOrQueue';

jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const headers = { 'content-type': 'application/json' };
const answer = (status: number) => async () => new Response('{"status":true}', { status, headers });
const silence = async () => {
  throw new Error('Network request failed');
};
const task = { id: 5, name: 'Nest box' } as Task;

/** The steps of a form that is saved, and closed meanwhile or not. */
async function saveForm(server: () => Promise<Response>, ofTask: Task | null, isClosed = false) {
  await clearAsync();
  const steps: string[] = [];
  jest.spyOn(AppAlert, 'show').mockImplementation((title, text) => void steps.push(`${title}: ${text}`));
  jest.mocked(platformFetch).mockImplementation(server);
  const { result, unmount } = renderHook(() =>
    useSaveOrQueue({
      work: (_, sendOrQueue) => sendOrQueue('', OFFLINETYPE.SCHEDULEBREEDMISSED, ofTask, 9),
      refusal: 'Breeding tasks failed.',
      after: () => void steps.push('after'),
      afterQueued: () => void steps.push('afterQueued'),
    }),
  );
  let saving: Promise<unknown> | undefined;
  act(() => void (saving = result.current.save()));
  if (isClosed) unmount();
  await act(async () => void (await saving));
  return steps;
}

test.each<[string, boolean | null, () => Promise<Response>, Task | null, string, number]>([
  ['online', true, answer(200), task, 'after', 0],
  ['online, but nobody answers', true, silence, task, 'afterQueued', 1],
  ['online, but the server is down', true, answer(503), null, 'afterQueued', 1],
  ['refused', true, answer(403), task, 'Failed: Breeding tasks failed.', 0],
  ['offline', false, silence, task, 'afterQueued', 1],
  ['nobody knows', null, silence, task, 'afterQueued', 1],
  ['offline, but it cannot wait', false, silence, null, 'Failed: Breeding tasks failed.', 0],
])('%s', async (_name, isConnected, server, ofTask, expected, waiting) => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(isConnected);
  expect(await saveForm(server, ofTask)).toEqual([expected]);
  expect((await getQueueHistory()) ?? []).toHaveLength(waiting);
});

test('what is refused after its form was closed waits to be corrected', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(true);
  const steps = await saveForm(answer(403), task, true);
  expect(steps).toEqual(['Failed: Breeding missed tasks failed.\n\nSchedule Breed Missed, Nest box']);
  expect(await getQueueHistory()).toMatchObject([{ status: 'Failed', attempt: 0, extra: task, params: 9 }]);
});
