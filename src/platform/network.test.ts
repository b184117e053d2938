import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

import { platformFetch } from './http';
import { isReachable, watchReachability } from './network';

jest.mock('./http', () => ({ platformFetch: jest.fn() }));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const server = jest.mocked(platformFetch);
const answers = () => server.mockResolvedValue({ status: 404 } as Response);
const isSilent = () => server.mockRejectedValue(new Error('Network request failed'));
const state = (isConnected: boolean, isInternetReachable: boolean | null) =>
  ({ isConnected, isInternetReachable }) as NetInfoState;

test.each([
  ['a network that lets only our server through', state(true, false), answers, true],
  ['a network without internet', state(true, false), isSilent, false],
  ['no network at all', state(false, false), answers, false],
  ['no network, and a late answer', state(false, true), answers, false],
  ['no answer yet', state(true, null), answers, null],
  [
    'Android before it has looked',
    { ...state(false, false), type: 'unknown' } as NetInfoState,
    answers,
    null,
  ],
  [
    'a network whose kind Android does not know',
    { ...state(false, true), type: 'unknown' } as NetInfoState,
    answers,
    true,
  ],
])('%s', async (_name, present, serverIs, expected) => {
  serverIs();
  jest.mocked(NetInfo.fetch).mockResolvedValueOnce(state(true, true)).mockResolvedValue(present);
  await isReachable();
  expect(await isReachable()).toBe(expected);
});

test('behind a filter, our server is asked twice a minute, and only changes are told', async () => {
  answers();
  server.mockClear();
  const told: unknown[] = [];
  const stop = watchReachability((reachable) => told.push(reachable));
  const tell = jest.mocked(NetInfo.addEventListener).mock.lastCall![0];
  tell(state(true, true));
  tell(state(true, false));
  await jest.advanceTimersByTimeAsync(59_000);
  expect(told).toEqual([true]);
  expect(server).toHaveBeenCalledTimes(2);

  isSilent();
  await jest.advanceTimersByTimeAsync(62_000);
  expect(told).toEqual([true, false]);
  stop();
  server.mockClear();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(server).not.toHaveBeenCalled();
});
