/*
 * Drives the hook through the handlers it returns, with promises in place of the server and a spy
 * in place of the alert. One test follows a single question through each outcome, the other lets
 * an answer arrive after a new question.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppAlert } from '#/core/alerts';
import type { Answer } from '#/core/requests/Answer';

import { useConfirmedAction } from './useConfirmedAction';

const accepted: Answer<unknown> = { status: 200, ok: true, data: { id: 7 } };
const refused: Answer<unknown> = { status: 422, ok: false, data: { errors: { id: ['It has kits.'] } } };

// Each case compares the whole list of alerts, so calls from the case before must be gone.
beforeEach(() => {
  jest.spyOn(AppAlert, 'show').mockReset();
});

// The number says how often `onDone` runs, the last column which alerts appear. A rejected request
// expects none, since the hook words a refusal only from an answer.
test.each<[string, () => Promise<Answer<unknown>>, number, unknown[][]]>([
  ['accepted', async () => accepted, 1, []],
  ['refused', async () => refused, 0, [['Failed', 'It has kits.']]],
  ['lost on the way', () => Promise.reject(new Error('Network request failed')), 0, []],
])('the dialog stays until the answer, and closes when it is %s', async (_, run, done, alerts) => {
  let send = () => {};
  // Keeps the request pending until `send` is called, so the open dialog can be checked in
  // between.
  const sent = new Promise<void>((resolve) => {
    send = resolve;
  });
  const onDone = jest.fn();
  const { result } = renderHook(() => useConfirmedAction({ run: () => sent.then(run), onDone }));
  act(() => result.current.ask('Clover'));
  act(() => result.current.deletion.onDelete());
  expect(result.current).toMatchObject({ target: 'Clover', deletion: { visible: true } });
  await act(async () => send());
  expect(result.current.deletion.visible).toBe(false);
  expect(onDone).toHaveBeenCalledTimes(done);
  expect(jest.mocked(AppAlert.show).mock.calls).toEqual(alerts);
});

test('an answer leaves alone the question that has been asked since', async () => {
  const { result } = renderHook(() => useConfirmedAction({ run: async () => accepted }));
  act(() => result.current.ask('Clover'));
  // The request for 'Clover' resolves only after these synchronous calls, when the target is
  // already 'Thistle'. Closing compares the two and leaves the newer question open.
  await act(async () => {
    result.current.question.onYesPress();
    result.current.question.onRequestClose();
    result.current.ask('Thistle');
  });
  expect(result.current.target).toBe('Thistle');
});
