import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { getBreederListMain, setBreederSorting } from '#/api/LocalCache';
import { emptyFilter } from '#/breeders/filters/emptyFilter';
import { AppEventBus } from '#/core/events';
import { platformFetch } from '#/platform/http';
import { useBreederList } from './useBreederList';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const fetchMock = jest.mocked(platformFetch);
const headers = { 'content-type': 'application/json' };
type Answer = (status: number, body: object) => Promise<void>;
let asked: { query: URLSearchParams; answer: Answer }[];

/** A page of breeders, by their ids. */
const page = (ids: number[], last_page = 1) => ({
  breeders: { data: ids.map((id) => ({ id, name: `Rabbit ${id}` })), current_page: 1, last_page, total: 99 },
});

beforeEach(() => {
  asked = [];
  fetchMock.mockImplementation(
    (address) =>
      new Promise((resolve) => {
        const answer: Answer = (status, body) =>
          act(async () => resolve(new Response(JSON.stringify(body), { status, headers })));
        asked.push({ query: new URL(address, 'http://host').searchParams, answer });
      }),
  );
});

afterEach(async () => {
  for (const { answer } of asked) await answer(200, page([]));
});

async function open() {
  const view = renderHook(() => useBreederList());
  await act(async () => {});
  const tab = () => view.result.current;
  const ids = () => tab().list.rows.map(({ id }) => id);
  const last = () => asked[asked.length - 1]!;
  return { tab, ids, last };
}

test('opens once, in the order that the user has chosen before', async () => {
  await setBreederSorting('Cage');
  const { tab, ids, last } = await open();
  expect(asked).toHaveLength(1);
  expect(last().query.get('order')).toBe('cage|asc');
  await last().answer(200, page([1, 2]));
  expect(ids()).toEqual([1, 2]);
  expect(tab()).toMatchObject({ pageTitle: 'Breeders - Active', isNewRabbitry: true });
  expect(await getBreederListMain('Activecage|asc000000___________')).toHaveLength(2);
  await setBreederSorting('Name');
});

test('an order that another version of the app has stored, and this one lacks, gives way to the first one', async () => {
  await setBreederSorting('Colour');
  const { tab, last } = await open();
  expect(last().query.get('order')).toBe('name|asc');
  expect(tab().question.sorting).toBe('Name');
});

test('a late answer to the former tab is not shown, and a refusal ends with the next accepted one', async () => {
  const { tab, ids, last } = await open();
  await act(async () => tab().handleSubscriptionEvents('Inactive'));
  await last().answer(403, { message: 'No permission' });
  await asked[0]!.answer(200, page([1]));
  expect(ids()).toEqual([]);
  expect(tab().list.isRefused).toBe(true);
  await act(async () => tab().handleSubscriptionEvents('All'));
  await last().answer(200, page([2, 3]));
  expect(ids()).toEqual([2, 3]);
  expect(tab().list.isRefused).toBe(false);
});

test('an empty later page, and a broken server, leave the rows', async () => {
  const { tab, ids, last } = await open();
  await last().answer(200, page([1, 2], 2));
  await act(async () => tab().list.more());
  await last().answer(200, page([], 2));
  expect(ids()).toEqual([1, 2]);
  await act(async () => tab().list.refresh());
  await last().answer(500, { message: 'Oops' });
  expect(ids()).toEqual([1, 2]);
  expect(tab().list.isRefused).toBe(false);
});

test('a search looks among all breeders, and leaving it brings the list back', async () => {
  const { tab, last } = await open();
  await act(async () => tab().onChangeSearchText('Bob'));
  await act(async () => tab().onCancelSearch());
  expect(asked).toHaveLength(1);
  await act(async () => tab().onSearch('Bob'));
  expect([last().query.get('searchQuery'), last().query.get('all')]).toEqual(['bob', '1']);
  await act(async () => tab().onCancelSearch());
  expect(last().query.get('searchQuery')).toBe('');
  expect(asked).toHaveLength(3);
});

test('a screen opened long ago still changes the list as it is now', async () => {
  const { tab, last } = await open();
  const { reloadBreeders } = tab();
  await act(async () => tab().filterBreeders({ ...emptyFilter(), breed: 'Rex' }));
  expect(tab().tags).toEqual([{ key: 'breed', title: 'Breed: Rex' }]);
  await act(async () => {
    reloadBreeders('Archive');
    AppEventBus.publish('BreederEvents', { type: 'Active' });
  });
  expect(last().query.get('filters[breed]')).toBe('Rex');
  expect(tab().tabs.find(({ isSelected }) => isSelected)?.title).toBe('Active');
  await act(async () => AppEventBus.publish('BreederEvents', { type: 'Category_4_Show_2026' }));
  expect(last().query.get('filters[category_id]')).toBe('4');
  expect(tab().tags).toContainEqual({ key: 'category', title: 'Category: Show_2026' });
});

test('a status change far into the list keeps the place, and misses no breeder at the end', async () => {
  const ids20 = Array.from({ length: 20 }, (_, index) => index + 1);
  const { tab, ids, last } = await open();
  await last().answer(200, page(ids20.slice(0, 10), 3));
  await act(async () => tab().list.more());
  await last().answer(200, page(ids20.slice(10), 3));
  await act(async () => tab().afterAction('Archive', { id: 15, name: 'Rabbit 15' } as Breeder));
  expect(last().query.get('page')).toBe('2');
  await last().answer(200, page([...ids20.slice(10).filter((id) => id !== 15), 21], 3));
  expect(ids()).toEqual([...ids20.filter((id) => id !== 15), 21]);

  // On the tab of all breeders nobody leaves by being archived.
  await act(async () => tab().handleSubscriptionEvents('All'));
  await last().answer(200, page([1, 2]));
  await act(async () => tab().afterAction('Archive', { id: 1, name: 'Rabbit 1' } as Breeder));
  expect(tab().list.rows).toMatchObject([{ id: 1, archived: 1 }, { id: 2 }]);
});
