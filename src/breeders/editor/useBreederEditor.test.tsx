import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederCategoryService } from '#/api/breeders/BreederCategoryService';
import { getBreedersList } from '#/api/LocalCache';
import { AppAlert } from '#/core/alerts';
import { accepted } from '#/core/requests/Answer';
import { platformFetch } from '#/platform/http';
import { store } from '#/state/store';
import type { BreederEntries } from './BreederDraft';
import { useBreederEditor } from './useBreederEditor';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const fetchMock = jest.mocked(platformFetch);
const headers = { 'content-type': 'application/json' };
const bob = { id: 5, name: 'Bob', sex: 'buck', tattoo: '7', cage: 'B2', weight: [35] } as Breeder;

/** By the method, or by the end of the address. What is read waits until it is released. */
let answers: Record<string, [status: number, body: object]>;
let release: () => void;

beforeEach(() => {
  jest.clearAllMocks();
  const released = new Promise<void>((resolve) => (release = resolve));
  answers = {
    categories: [200, { categories: [{ id: 3, name: 'Show' }] }],
    getList: [200, { bucks: [bob], does: [] }],
    'breeders/5': [200, { ...bob, cage: 'C3', color: 'Blue' }],
  };
  fetchMock.mockImplementation(async (address, init) => {
    const method = init?.method ?? 'GET';
    if (method === 'GET') await released;
    const end = Object.keys(answers).find((key) => address.split('?')[0]?.endsWith(key));
    const [status, body] = answers[method] ?? answers[end ?? ''] ?? [200, {}];
    return new Response(JSON.stringify(body), { status, headers });
  });
});

afterEach(() => act(async () => release()));

const sent = () =>
  fetchMock.mock.calls.flatMap(([, init]) => (init?.body ? [JSON.parse(String(init.body))] : []));

async function open(params: { breeder?: Breeder; isMultiple?: boolean; breederArray?: Breeder[] } = {}) {
  const calls = {
    afterSave: jest.fn(),
    close: jest.fn(),
    uploadPictures: jest.fn(async () => ({ from: [], to: [] })),
  };
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const view = renderHook(() => useBreederEditor({ ...params, ...calls }), { wrapper });
  const editor = () => view.result.current;
  await act(async () => {});
  const change = (members: BreederEntries) => act(async () => editor().change(members));
  const save = () => act(async () => void (await editor().save()));
  const arrive = () => act(async () => release());
  return { editor, change, save, arrive, leave: view.unmount, ...calls };
}

test('what arrives late leaves the ID that the user has typed', async () => {
  const adding = await open();
  expect(adding.editor().isLoading).toBe(true);
  await adding.change({ tattoo: 'X1' });
  await adding.arrive();
  expect(adding.editor()).toMatchObject({
    isLoading: false,
    category: { name: 'Show' },
    draft: { tattoo: 'X1' },
  });
});

test('the stored breeder fills only what the user has not touched', async () => {
  const editing = await open({ breeder: bob });
  // Without its pictures it is no whole record, and saving it would delete them.
  expect(editing.editor().isLoading).toBe(true);
  await editing.change({ cage: 'D4' });
  await editing.arrive();
  expect(editing.editor()).toMatchObject({ isLoading: false, draft: { cage: 'D4', color: 'Blue' } });
});

test('a new breeder is offered the next ID, and needs a name', async () => {
  const { editor, change, save, arrive, afterSave, close } = await open();
  await arrive();
  expect(editor().draft.tattoo).toBe('8');
  await save();
  expect(editor().nameError).toBe('The name field is required.');
  await change({ name: 'Bella' });
  expect(editor().nameError).toBe('');
  await save();
  expect(sent()).toMatchObject([{ name: 'Bella', tattoo: '8', category_id: 3, sex: '' }]);
  expect([afterSave, close].map((call) => call.mock.calls.length)).toEqual([1, 1]);
});

test('a list that arrives after the save takes no new breeder off the device', async () => {
  const { change, save, arrive } = await open();
  const bella = { id: 6, name: 'Bella', sex: 'doe', tattoo: '8' } as const;
  answers.POST = [200, { breeder: bella }];
  await change({ name: 'Bella', sex: 'doe' });
  await save();
  await arrive();
  expect(await getBreedersList()).toEqual({ bucks: [bob], does: [bella] });
});

test('a save has what the user has changed, and all else as another device has left it', async () => {
  const { editor, change, arrive } = await open({ breeder: bob });
  await change({
    name: 'Robert',
    weight_data: [
      { id: 'new', day: { iso: '2026-03-09' }, text: 40, weight: { amount: 40, unit: 'Pounds' } },
    ],
  });
  act(() => void editor().save());
  expect(sent()).toEqual([]);
  answers['breeders/5'] = [200, { ...bob, cage: 'C3', weight: [38, 35] }];
  await arrive();
  expect(sent()).toMatchObject([{ name: 'Robert', cage: 'C3', weight: [40, 38] }]);
});

test('the day that is asked for an old weight joins it once, however often it is sent', async () => {
  const old = { ...bob, is_existing_weight_date: 1 as const, weight_date: [null], images: [] };
  answers['breeders/5'] = [200, old];
  answers.PUT = [500, {}];
  const { editor, save, arrive } = await open({ breeder: old });
  await arrive();
  await save();
  await act(async () => editor().dateDialog.onChange({ iso: '2026-03-09' }));
  await save();
  // The server has it all the same.
  answers['breeders/5'] = [200, { ...old, weight_date: sent()[0].weight_date }];
  await save();
  expect(sent().map(({ weight }) => weight)).toEqual([[35], [35]]);
});

test('a refused ID keeps the editor open, and is told until it changes, or once the editor is closed', async () => {
  answers.PUT = [422, { errors: { tattoo: ['The ID 9 is taken.'] } }];
  const { editor, change, save, arrive, leave, close, afterSave } = await open({ breeder: bob });
  await arrive();
  await change({ tattoo: '9' });
  await save();
  expect(editor()).toMatchObject({
    tattooError: 'The ID 9 is taken.',
    isSaving: false,
    draft: { tattoo: '9' },
  });
  expect(close).not.toHaveBeenCalled();
  expect(afterSave).not.toHaveBeenCalled();
  await change({ tattoo: '10' });
  expect(editor().tattooError).toBe('');

  const tell = jest.spyOn(AppAlert, 'show');
  act(() => void editor().save());
  leave();
  await waitFor(() => expect(tell).toHaveBeenCalledWith('Failed', 'The ID 9 is taken.'));
});

test('several breeders change only in what was entered', async () => {
  const { change, save, arrive } = await open({ isMultiple: true, breederArray: [bob] });
  await arrive();
  await change({ cage: 'E5' });
  await save();
  expect(sent()).toMatchObject([{ category_id: '', prefix: '', breed: '', cage: 'E5', breeders: [5] }]);
});

test('several breeders get a category that was just named', async () => {
  const { editor, save, arrive } = await open({ isMultiple: true, breederArray: [bob] });
  await arrive();
  // The server has the category once it was added.
  jest
    .spyOn(BreederCategoryService, 'getBreederCategories')
    .mockResolvedValueOnce(accepted([]))
    .mockResolvedValueOnce(accepted([{ id: 9, name: 'Pets' }]));
  await act(async () => editor().chooseCategory({ id: 'new', name: 'Pets' }));
  await save();
  expect(sent()).toMatchObject([{ name: 'Pets' }, { category_id: 9, breeders: [5] }]);
});
