import { act, renderHook } from '@testing-library/react-native';

import { getLittersMain, setLitterSorting } from '#/api/LocalCache';
import { AppEventBus } from '#/core/events';
import { litterFilter } from '#/litters/filters/litterFilter';
import { showAlert } from '#/platform/alert';
import { platformFetch } from '#/platform/http';
import { useLitterList } from './useLitterList';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const headers = { 'content-type': 'application/json' };
/** What is asked for, beside what every question holds. */
let asked: string[];
let answer: object;

const page = (...ids: number[]) => ({
  litters: { data: ids.map((id) => ({ id, given_id: `A${id}` })), current_page: 1, last_page: 1 },
});

beforeEach(async () => {
  await setLitterSorting('');
  asked = [];
  answer = page(1, 2);
  jest.mocked(platformFetch).mockImplementation(async (address) => {
    const query = [...new URL(address, 'http://host').searchParams].filter(
      ([key, value]) => value && value !== '0' && !/^(page|perPage|timezone.*)$/.test(key),
    );
    asked.push(query.map((pair) => pair.join('=')).join(' '));
    return new Response(JSON.stringify(answer), { headers });
  });
});

async function open() {
  const { result } = renderHook(() => useLitterList());
  await act(async () => {});
  const ids = () => result.current.list.rows.map(({ id }) => id);
  return { tab: () => result.current, ids };
}

test('an order that another version of the app has stored, and this one lacks, gives way to the first one', async () => {
  await setLitterSorting('Colour');
  const { tab } = await open();
  expect(asked).toEqual(['order=born|asc']);
  expect(tab().sorting).toBe('Age (asc)');
});

test('asks in the stored order, and for other litters by tab, search and filter', async () => {
  await setLitterSorting('Cage (desc)');
  const { tab } = await open();
  await act(async () => tab().showStatus('Inactive'));
  await act(async () => tab().search(' '));
  await act(async () => tab().search('abc'));
  await act(async () => tab().cancelSearch());
  await act(async () => tab().showStatus('Active'));
  const doe = { id: 5, name: 'Ivy', tattoo: '155' };
  const born = { from: '2026-03-01', to: '' };
  await act(async () => tab().filterLitters({ ...litterFilter.empty(), doe, born }));
  expect(tab().tags.map(({ title }) => title)).toEqual(['Doe: Ivy : 155', 'Born: 03/01/2026 - ']);
  await act(async () => tab().removeTag('born'));
  await act(async () => AppEventBus.publish('LitterEvents', { type: 'Active' }));
  expect(asked).toEqual([
    'order=cage|desc',
    'order=cage|desc inactive=1 archived=1 butchered=1',
    'searchQuery=abc order=cage|desc all=1',
    'order=cage|desc all=1',
    'order=cage|desc',
    'filters[doe]=5 filters[born][from]=03/01/2026 order=cage|desc all=1',
    'filters[doe]=5 order=cage|desc all=1',
    'order=cage|desc',
  ]);
  expect(tab()).toMatchObject({ tags: [], isNewRabbitry: true });
});

test('a form that tells of its save by callback and events costs one request', async () => {
  const { tab } = await open();
  expect(asked).toEqual(['order=born|asc']);
  await act(async () => {
    tab().refresh();
    AppEventBus.publish('RefreshLitters', { type: 'Active' });
  });
  expect(asked).toHaveLength(2);
});

test('a filtered list does not pass for all litters at the next start, and a refusal leaves the rows', async () => {
  const { tab, ids } = await open();
  await act(async () => tab().showStatus('All'));
  answer = page(2);
  await act(async () => tab().filterLitters({ ...litterFilter.empty(), cage: 'B' }));
  expect(ids()).toEqual([2]);
  expect((await getLittersMain('Allborn|asc'))?.litters).toHaveLength(2);

  answer = { message: 'Your plan has ended.' };
  await act(async () => tab().refresh());
  expect(ids()).toEqual([2]);
  expect(showAlert).toHaveBeenCalledWith(expect.objectContaining({ message: 'Your plan has ended.' }));
});
