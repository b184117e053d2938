import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { Breeder } from '#/api/breeders/Breeder';
import { clearAsync, setBreeder } from '#/api/LocalCache';
import { AppEventBus, EventSubscription } from '#/core/events';
import { platformFetch } from '#/platform/http';
import { store } from '#/state/store';
import { type SavedWeights, useBreederWeights } from './useBreederWeights';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn(), showToast: jest.fn() }));
jest.mock('#/platform/crashReports', () => ({ reportMessage: jest.fn(), setCrashUser: jest.fn() }));
jest.mock('#/platform/http', () => ({ platformFetch: jest.fn() }));

const fetchMock = jest.mocked(platformFetch);
const headers = { 'content-type': 'application/json' };
const listed = { id: 5, name: 'Bob', weight: [32], weight_unit: 'Pound/Ounces' } as Breeder;
const stored = { ...listed, sex: 'buck', cage: 'B2', weight: [35, 32], weight_date: [0, 0] };

/** The server knows Bob, and answers a save like this. */
function answerSaves(status: number, body: object) {
  fetchMock.mockImplementation(async (_address, init) =>
    init?.method === 'PUT'
      ? new Response(JSON.stringify(body), { status, headers })
      : new Response(JSON.stringify(stored), { headers }),
  );
}
const saved = () =>
  fetchMock.mock.calls.flatMap(([, init]) => (init?.method === 'PUT' ? [JSON.parse(String(init.body))] : []));

async function open(breeder: Parameters<typeof useBreederWeights>[0]['breeder']) {
  const afterSave = jest.fn();
  const closeModal = jest.fn();
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const view = renderHook(() => useBreederWeights({ breeder, afterSave, closeModal }), { wrapper });
  const sheet = () => view.result.current;
  expect(sheet().isLoading).toBe(Boolean(breeder.id));
  await act(async () => {});
  const type = (pounds: string) => act(async () => sheet().weightInput.onChangeText(pounds, 'lbs'));
  const add = async (pounds: string) => {
    await type(pounds);
    await act(async () => sheet().submit());
  };
  const save = () => act(async () => void (await sheet().save()));
  return { ...view, sheet, type, add, save, afterSave, closeModal };
}

beforeEach(async () => {
  jest.clearAllMocks();
  await clearAsync();
  answerSaves(200, stored);
});

test('saves the whole record of the server with the new weights, and tells the host of them', async () => {
  const { sheet, add, save, afterSave, closeModal } = await open(listed);
  expect(sheet()).toMatchObject({
    isLoading: false,
    entries: [{ text: '2 lbs 3 oz' }, { text: '2 lbs 0 oz' }],
  });
  await add('3');
  answerSaves(200, { ...stored, weight: [48, 35, 32] });
  await save();
  expect(saved()).toMatchObject([{ cage: 'B2', sex: 'buck', weight: [48, 35, 32] }]);
  const [first] = afterSave.mock.calls.flat() as SavedWeights[];
  expect(first).toMatchObject({ weight: [48, 35, 32], weight_data: [{ weight: { amount: 48 } }, {}, {}] });
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test.each([
  ['whole', { images: [] }, null, false],
  ['brief', {}, null, true],
  ['brief', {}, stored, false],
])(
  'without an answer the %s record of the host is taken only if it lacks nothing, else the copy %#',
  async (_, more, copy, waits) => {
    if (copy) await setBreeder(copy as Breeder, 5);
    fetchMock.mockRejectedValue(new TypeError('Network request failed'));
    const { sheet } = await open({ ...listed, ...more });
    expect(sheet().isLoading).toBe(waits);
    if (!waits) return;

    answerSaves(200, stored);
    await act(async () => AppEventBus.publish(EventSubscription.NoNetwork, { isConnected: true }));
    expect(sheet()).toMatchObject({ isLoading: false, entries: [{}, {}] });
  },
);

test('a refusal keeps the sheet open with its weights', async () => {
  answerSaves(422, { errors: { tattoo: ['The ID 7 is taken.'] } });
  const { sheet, add, save, afterSave, closeModal } = await open(listed);
  await add('3');
  await save();
  expect(sheet()).toMatchObject({ isSaving: false, error: 'The ID 7 is taken.' });
  expect(sheet().entries).toHaveLength(3);
  expect(afterSave).not.toHaveBeenCalled();
  expect(closeModal).not.toHaveBeenCalled();
});

test('a sheet that was left while it was saved closes no other one', async () => {
  const { sheet, unmount, afterSave, closeModal } = await open(listed);
  let saving: Promise<unknown> | undefined;
  act(() => {
    saving = sheet().save();
  });
  unmount();
  await saving;
  expect(afterSave).toHaveBeenCalled();
  expect(closeModal).not.toHaveBeenCalled();
});

test('a weight that was typed but not added is saved too', async () => {
  const { type, save, closeModal } = await open(listed);
  await type('.');
  await save();
  expect(closeModal).not.toHaveBeenCalled();
  await type('3');
  await save();
  expect(saved()).toMatchObject([{ weight: [48, 35, 32] }]);
});

test('a breeder that is still being written down is not sent, and needs no name yet', async () => {
  const { type, save, afterSave } = await open({ name: '', weight_unit: 'Pound/Ounces' });
  await type('3');
  await save();
  expect(fetchMock).not.toHaveBeenCalled();
  expect(afterSave).toHaveBeenCalledWith({ weight_data: [expect.objectContaining({ text: '3 lbs 0 oz' })] });
});

test('the day of an earlier weight is asked for once', async () => {
  const { sheet, save } = await open({ ...listed, is_existing_weight_date: 1 });
  await save();
  expect(saved()).toEqual([]);
  expect(sheet()).toMatchObject({ isEditing: true, error: 'Please Add Existing Breeder Weight Date' });
  await save();
  expect(saved()).toHaveLength(1);
});
