/*
 * Drives the hook against a source held in memory, and checks both what it shows and what is
 * written back to the copies. `open` mounts it for record 1, whose copy says 'old', and keeps its
 * requests open. Each test then settles copy and answer in an order of its own, so the order of
 * the awaited steps is what is being tested.
 */
import { act, renderHook } from '@testing-library/react-native';

import { accepted, type Answer } from '#/core/requests/Answer';
import type { RecordSource } from './RecordLoader';
import { useCachedRecord } from './useCachedRecord';

type Litter = { id: number; cage: string };

async function open(change: Partial<RecordSource<number, Litter>> = {}) {
  const copies = new Map<number, Litter>([[1, { id: 1, cage: 'old' }]]);
  const answers = new Map<number, (answer: Answer<Litter> | Error) => void>();
  const source: RecordSource<number, Litter> = {
    read: async (id) => copies.get(id) ?? null,
    ask: (id) =>
      new Promise((resolve, reject) => {
        // The request stays open until a test settles it: an Error rejects it, anything else
        // resolves it. Another request for the same id replaces this entry.
        answers.set(id, (answer) => (answer instanceof Error ? reject(answer) : resolve(answer)));
      }),
    recordOf: (data) => data,
    write: (litter, id) => void copies.set(id, litter),
    ...change,
  };
  const view = renderHook(({ id }: { id: number }) => useCachedRecord(source, id), {
    initialProps: { id: 1 },
  });
  // Lets the default `read` deliver its copy before the test goes on.
  await act(async () => {});
  const answer = (id: number, what: Answer<Litter> | Error) => act(async () => answers.get(id)?.(what));
  return { copies, answers, answer, view, shown: () => view.result.current };
}

test('shows the copy, then the answer, and keeps it', async () => {
  const { shown, answer, copies } = await open();
  expect(shown()).toMatchObject({ record: { cage: 'old' }, isLoading: false });
  await answer(1, accepted({ id: 1, cage: 'new' }));
  expect(shown().record?.cage).toBe('new');
  expect(copies.get(1)?.cage).toBe('new');
});

test('a late copy or an answer about another record is not shown', async () => {
  let found: (litter: Litter) => void = () => {};
  // Record 1 has no copy here, and the copy of record 2 waits until the test calls `found`.
  const read = (id: number) =>
    new Promise<Litter | null>((resolve) => (id === 1 ? resolve(null) : (found = resolve)));
  const { shown, answer, view, copies } = await open({ read });
  view.rerender({ id: 2 });
  expect(shown()).toMatchObject({ record: null, isLoading: true });
  // From here the order is answer 2, answer 1, copy of 2. The screen keeps 'second', while the
  // late answer still replaces 'old' with 'first' under its own id.
  await answer(2, accepted({ id: 2, cage: 'second' }));
  await answer(1, accepted({ id: 1, cage: 'first' }));
  await act(async () => found({ id: 2, cage: 'stale' }));
  expect(shown().record?.cage).toBe('second');
  expect(copies.get(1)?.cage).toBe('first');
});

test.each([
  ['a refusal', { status: 403, ok: false, data: { message: 'No access' } as unknown as Litter }, 'isRefused'],
  ['a mere message', accepted({ message: 'No access' } as unknown as Litter), 'isRefused'],
  [
    'a broken server',
    { status: 500, ok: false, data: { message: 'Oops' } as unknown as Litter },
    'hasFailed',
  ],
  ['a missing record', { status: 404, ok: false, data: null }, 'hasFailed'],
  ['a request that never arrived', new Error('Network request failed'), 'hasFailed'],
])('%s leaves the copy on the screen and on the device', async (_case, outcome, flag) => {
  const { shown, answer, copies } = await open();
  await answer(1, outcome);
  expect(shown()).toMatchObject({ record: { cage: 'old' }, [flag]: true });
  expect(copies.get(1)?.cage).toBe('old');
});

test('whatever comes in place of a list counts as refused', async () => {
  // The cast lets an object pass where a list is expected. Without a `read` there is no copy to
  // show, so the record stays null.
  const source: RecordSource<undefined, Litter[]> = { ask: async () => accepted({ rows: [] } as never) };
  const { result } = renderHook(() => useCachedRecord(source));
  await act(async () => {});
  expect(result.current).toMatchObject({ record: null, isRefused: true });
});

test('a copy is shown also when the request has failed before it was read', async () => {
  let found: (litter: Litter) => void = () => {};
  const { shown, answer } = await open({ read: () => new Promise((resolve) => (found = resolve)) });
  // The request is over before the copy arrives. The copy must then fill the record without
  // clearing `hasFailed`.
  await answer(1, new Error('Network request failed'));
  await act(async () => found({ id: 1, cage: 'old' }));
  expect(shown()).toMatchObject({ record: { cage: 'old' }, hasFailed: true, isLoading: false });
});
