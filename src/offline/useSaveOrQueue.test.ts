import { act, renderHook } from '@testing-library/react-native';

import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { useSaveOrQueue } from './useSaveOrQueue';

const noTask = async () => {
  throw new Error('No task');
};

test.each<[string, boolean | null, object, string[], boolean]>([
  ['online', true, {}, ['request', 'after'], true],
  ['offline', false, {}, ['queue', 'afterQueued'], true],
  ['nobody knows', null, {}, ['queue', 'afterQueued'], true],
  ['offline, but it cannot wait', false, { queue: noTask }, ['Failed: Breeding tasks failed.'], false],
])('%s', async (_name, isConnected, changes, expected, isSaved) => {
  const steps: string[] = [];
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(isConnected);
  jest.spyOn(AppAlert, 'show').mockImplementation((title, text) => void steps.push(`${title}: ${text}`));
  const { result } = renderHook(() =>
    useSaveOrQueue({
      request: async () => {
        steps.push('request');
        return { status: 200, ok: true, data: { status: true } };
      },
      isAccepted: (data) => data?.status === true,
      refusal: 'Breeding tasks failed.',
      queue: () => steps.push('queue'),
      after: () => void steps.push('after'),
      afterQueued: () => void steps.push('afterQueued'),
      ...changes,
    }),
  );
  await act(async () => expect(await result.current.save()).toBe(isSaved));
  expect(steps).toEqual(expected);
});
