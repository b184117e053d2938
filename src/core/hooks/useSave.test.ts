import { act, renderHook } from '@testing-library/react-native';

import { AppAlert } from '#/core/alerts';
import { useSave, type SaveSteps } from './useSave';

type Steps = SaveSteps<string, string, { status?: boolean; message?: string }>;

const accepted = { status: 200, ok: true, data: { status: true } };
const refused = { status: 422, ok: false, data: { message: 'Cage is taken' } };

function form(steps: Partial<Steps>) {
  const log: string[] = [];
  const shown = jest
    .spyOn(AppAlert, 'show')
    .mockImplementation((title, text) => void log.push(`${title}: ${text}`));
  const all: Steps = {
    request: async (entries, uploaded) => {
      log.push(`send ${entries} ${uploaded}`);
      return accepted;
    },
    after: (_data, entries) => void log.push(`close ${entries}`),
    ...steps,
  };
  const view = renderHook(() => useSave(all));
  return { log, shown, view };
}

afterEach(() => jest.restoreAllMocks());

test.each<[string, Partial<Steps>, boolean, string[]]>([
  ['accepted', { upload: async () => 'photo' }, true, ['send A1 photo', 'close A1']],
  ['something is missing', { check: () => false }, false, []],
  [
    'the upload fails',
    { upload: () => Promise.reject(new Error()), uploadFailure: 'Failed to save kits' },
    false,
    ['Image Upload Failed: Failed to save kits'],
  ],
  ['refused', { request: async () => refused }, false, ['Failed: Cage is taken']],
  [
    'accepted, but not done',
    {
      isAccepted: (data) => data?.status === true,
      request: async () => ({ ...accepted, data: {} }),
      refusal: 'No',
    },
    false,
    ['Failed: No'],
  ],
  ['no network', { request: () => Promise.reject(new Error('Network request failed')) }, false, []],
])('%s: each step in its order, and the saving state ends', async (_case, steps, isSaved, expected) => {
  const { view, log } = form(steps);
  await act(async () => expect(await view.result.current.save('A1')).toBe(isSaved));
  expect(log).toEqual(expected);
  expect(view.result.current.isSaving).toBe(false);
});

test('a second press while saving sends nothing', async () => {
  let answer = () => {};
  const request = jest.fn(
    () => new Promise<typeof accepted>((resolve) => (answer = () => resolve(accepted))),
  );
  const { view, log } = form({ request });
  await act(async () => void view.result.current.save('A1'));
  expect(view.result.current.isSaving).toBe(true);
  await act(async () => expect(await view.result.current.save('A1')).toBe(false));
  await act(async () => answer());
  expect(request).toHaveBeenCalledTimes(1);
  expect(log).toEqual(['close A1']);
});

test('a check that asks the server counts as saving, and sends nothing when it fails', async () => {
  let answer = (_isFine: boolean) => {};
  const { view, log } = form({ check: () => new Promise((resolve) => void (answer = resolve)) });
  act(() => void view.result.current.save('A1'));
  expect(view.result.current.isSaving).toBe(true);
  await act(async () => answer(false));
  expect(view.result.current.isSaving).toBe(false);
  expect(log).toEqual([]);
});
