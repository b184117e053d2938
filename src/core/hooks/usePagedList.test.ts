import { act, renderHook } from '@testing-library/react-native';

import { NetworkStatus } from '#/core/requests/NetworkStatus';
import type { PagedSource } from './PagedLoader';
import { usePagedList } from './usePagedList';

type Rabbit = { id: number; cage?: string };
type Page = { breeders?: { data: Rabbit[]; last_page: number }; message?: string };

const rabbits = (from: number, to: number): Rabbit[] =>
  Array.from({ length: to - from + 1 }, (_, index) => ({ id: from + index }));
const ids = (rows: readonly Rabbit[]) => rows.map((row) => row.id);

/** A server with pages of three rabbits, answering only when told to, and the device's copies. */
function rabbitry(copies: Record<string, Rabbit[]> = {}) {
  const asked: {
    tab: string;
    page: number;
    answer: (body: Page, status?: number) => void;
    fail: () => void;
  }[] = [];
  const source: PagedSource<Rabbit, string, Page> = {
    pageSize: 3,
    ask: (tab, page) =>
      new Promise((resolve, reject) => {
        const answer = (data: Page, status = 200) => resolve({ status, ok: status < 300, data });
        asked.push({ tab, page, answer, fail: () => reject(new Error('Network request failed')) });
      }),
    pageOf: (data) => data.breeders,
    copyOf: (tab) =>
      tab === 'search'
        ? null
        : { read: async () => copies[tab] ?? null, write: (rows) => void (copies[tab] = rows) },
  };
  const last = () => asked[asked.length - 1]!;
  return { asked, last, copies, source };
}

async function open(
  copies?: Record<string, Rabbit[]>,
  change: Partial<PagedSource<Rabbit, string, Page>> = {},
) {
  const server = rabbitry(copies);
  const source = { ...server.source, ...change };
  const view = renderHook(({ tab }: { tab: string }) => usePagedList(source, tab), {
    initialProps: { tab: 'Active' },
  });
  await act(async () => {});
  return { ...server, view, list: () => view.result.current };
}

const page = (from: number, to: number, last_page: number): Page => ({
  breeders: { data: rabbits(from, to), last_page },
});

afterEach(() => jest.restoreAllMocks());

test('shows the copy, then the server, page by page, and keeps what came', async () => {
  const { list, last, copies } = await open({ Active: rabbits(2, 9) });
  expect(ids(list().rows)).toEqual([2, 3, 4]);
  expect(list().isLoading).toBe(false);
  await act(async () => last().answer(page(1, 3, 2)));
  expect(ids(list().rows)).toEqual([1, 2, 3]);
  await act(async () => list().more());
  expect(list().isLoadingMore).toBe(true);
  await act(async () => last().answer(page(4, 5, 2)));
  expect(ids(list().rows)).toEqual([1, 2, 3, 4, 5]);
  expect(list().hasMore).toBe(false);
  expect(ids(copies.Active!)).toEqual([1, 2, 3, 4, 5]);
});

test('an answer to an earlier tab is kept for that tab, and never shown', async () => {
  const { list, view, asked, copies } = await open();
  view.rerender({ tab: 'Inactive' });
  expect(list()).toMatchObject({ rows: [], isLoading: true });
  await act(async () => asked[0]!.answer(page(1, 3, 1)));
  expect(list()).toMatchObject({ rows: [], isLoading: true });
  await act(async () => asked[1]!.answer(page(7, 8, 1)));
  expect(ids(list().rows)).toEqual([7, 8]);
  expect(ids(copies.Active!)).toEqual([1, 2, 3]);
  view.rerender({ tab: 'search' });
  await act(async () => asked[2]!.answer(page(4, 4, 1)));
  expect(ids(list().rows)).toEqual([4]);
  expect(Object.keys(copies)).toEqual(['Active', 'Inactive']);
});

test('a list whose end is in sight reads on, whatever still comes for an earlier tab', async () => {
  const { list, view, asked, last } = await open({ Inactive: rabbits(1, 3) });
  await act(async () => asked[0]!.answer(page(1, 3, 2)));
  await act(async () => list().more());
  view.rerender({ tab: 'Inactive' });
  await act(async () => list().more());
  await act(async () => asked[1]!.answer(page(4, 6, 2)));
  await act(async () => asked[2]!.answer(page(1, 3, 2)));
  expect(last()).toMatchObject({ tab: 'Inactive', page: 2 });
});

test('a page that failed can be asked for again', async () => {
  const { list, asked, last } = await open();
  await act(async () => last().answer(page(1, 3, 3)));
  const { rows } = list();
  await act(async () => list().more());
  await act(async () => last().fail());
  expect(list()).toMatchObject({ hasFailed: true, isLoadingMore: false, hasMore: true });
  expect(list().rows).toBe(rows);
  await act(async () => list().more());
  await act(async () => last().answer(page(4, 6, 3)));
  expect(asked.map((request) => request.page)).toEqual([1, 2, 2]);
  expect(list().rows).toHaveLength(6);
});

test('a reload replaces the pages shown, and a page still on its way comes too late', async () => {
  const { list, asked } = await open();
  await act(async () => asked[0]!.answer(page(1, 3, 3)));
  await act(async () => list().more());
  await act(async () => list().reload());
  expect(ids(list().rows)).toEqual([1, 2, 3]);
  await act(async () => asked[2]!.answer(page(0, 2, 3)));
  await act(async () => asked[1]!.answer(page(4, 6, 3)));
  expect(ids(list().rows)).toEqual([0, 1, 2]);
});

test('a reload keeps the pages, and asks for each when it is in sight', async () => {
  const { list, asked, last } = await open();
  for (const from of [1, 4, 7, 10]) {
    await act(async () => last().answer(page(from, from + 2, 9)));
    if (from < 10) await act(async () => list().more());
  }
  asked.length = 0;
  await act(async () => list().look([5, 6]));
  await act(async () => list().reload());
  // Rabbit 6 has gone since: the others move up.
  await act(async () => last().answer({ breeders: { data: [...rabbits(4, 5), { id: 7 }], last_page: 9 } }));
  // The last page is there at once, so that the next one follows it without a gap.
  await act(async () => last().answer(page(11, 13, 9)));
  expect(asked.map((request) => request.page)).toEqual([2, 4]);
  await act(async () => list().look([8, 9]));
  await act(async () => last().answer(page(8, 10, 9)));
  expect(ids(list().rows)).toEqual([1, 2, 3, 4, 5, 7, 8, 9, 10, 11, 12, 13]);
  expect(asked.map((request) => request.page)).toEqual([2, 4, 3]);
  expect(list().hasMore).toBe(true);
});

test('the whole copy can be read offline, without a request for each page, and without a gap', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  const { list, asked } = await open({ Active: rabbits(0, 8) });
  await act(async () => asked[0]!.fail());
  await act(async () => list().takeOut(0));
  for (let turn = 0; turn < 2; turn++) await act(async () => list().more());
  expect(ids(list().rows)).toEqual(ids(rabbits(1, 8)));
  expect(asked).toHaveLength(1);
});

test('a refusal keeps the rows, is told once, and ends with the next accepted answer', async () => {
  const onRefused = jest.fn();
  const { list, last, copies } = await open({}, { onRefused });
  await act(async () => last().answer(page(1, 3, 1)));
  await act(async () => list().refresh());
  await act(async () => last().answer({ message: 'No access' }, 403));
  expect(list()).toMatchObject({ isRefused: true, isRefreshing: false });
  expect(ids(list().rows)).toEqual([1, 2, 3]);
  expect(ids(copies.Active!)).toEqual([1, 2, 3]);
  expect(onRefused).toHaveBeenCalledTimes(1);
  await act(async () => list().refresh());
  await act(async () => last().answer(page(1, 2, 1)));
  expect(list().isRefused).toBe(false);
});

test('a record taken out or changed is so in the copy as well', async () => {
  const { list, last, copies } = await open();
  await act(async () => last().answer(page(1, 3, 1)));
  await act(async () => {
    list().takeOut(2);
    list().change(3, { cage: 'B4' });
  });
  expect(list().rows).toEqual([{ id: 1 }, { id: 3, cage: 'B4' }]);
  expect(copies.Active).toEqual([{ id: 1 }, { id: 3, cage: 'B4' }]);
});

test('a list that waits for the server shows its copy when that takes long, and the answer when it comes', async () => {
  jest.useFakeTimers();
  const { list, last } = await open({ Active: rabbits(1, 7) }, { showsCopy: false });
  await act(() => jest.advanceTimersByTimeAsync(2900));
  expect(list().rows).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect(ids(list().rows)).toEqual([1, 2, 3]);
  // With another edition, the rows that were marked meanwhile would lose their marks.
  const { edition } = list();
  await act(async () => last().answer(page(2, 4, 1)));
  expect(ids(list().rows)).toEqual([2, 3, 4]);
  expect(list().edition).toBe(edition);
  jest.useRealTimers();
});

test('a list that waits for the server shows its copy when that fails', async () => {
  jest.spyOn(NetworkStatus, 'isConnected').mockResolvedValue(false);
  const { list, asked, last } = await open({ Active: rabbits(1, 7) }, { showsCopy: false });
  expect(list()).toMatchObject({ rows: [], isLoading: true });
  await act(async () => last().fail());
  expect(ids(list().rows)).toEqual([1, 2, 3]);
  await act(async () => list().more());
  expect(ids(list().rows)).toEqual([1, 2, 3, 4, 5, 6]);
  expect(list()).toMatchObject({ hasFailed: true, hasMore: true });
  expect(asked).toHaveLength(1);
});
