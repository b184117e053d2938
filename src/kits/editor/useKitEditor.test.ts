import { act, renderHook } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { thisDay } from '#/core/dates/Day';
import { AppEventBus } from '#/core/events';
import { SetGlobalSettings } from '#/core/settings/GlobalSettings';
import type { EditKitParams } from '#/ui/navigation/RootParamList';
import { useKitEditor } from './useKitEditor';

const accepted = { status: 200, ok: true, data: { status: true } };
const midnight = (month: number, day: number) => new Date(2026, month - 1, day).getTime();
const picture = { delete: false, name: 'a', oldImage: '', path: 'https://media/a.jpg', temp: false };
const close = jest.fn();
const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});

beforeEach(() => {
  jest.clearAllMocks();
  SetGlobalSettings('USD', 'DD/MM/YYYY', 'DD MMM', 'lbs', 'Holland Lop', {});
});

const edit = (params: EditKitParams) =>
  renderHook(() =>
    useKitEditor({ ...params, close, uploadPictures: async () => ({ from: [], to: [picture] }) }),
  ).result;

const weighed: Kit = {
  id: 3,
  given_id: '1',
  weight_unit_short: 'lbs-oz',
  weight: [40, 48],
  weight_date: [midnight(3, 1), midnight(3, 8)],
  weight_slug_array: ['2 lbs 8 oz', '3 lbs 0 oz'],
};

test('an edited kit goes back whole, with what was typed but not added, newest weight first', async () => {
  const update = jest.spyOn(KitService, 'update').mockResolvedValue(accepted as never);
  const newest = { ...weighed, color: 'Blue' };
  jest.spyOn(KitService, 'get').mockResolvedValue({ status: 200, ok: true, data: newest });
  const publish = jest.spyOn(AppEventBus, 'publish');
  const updateLitter = jest.fn();
  const editor = edit({ kit: weighed, litterId: 7, updateLitter });
  act(() => editor.current.change({ name: 'Acorn' }));
  act(() => editor.current.history.onDayChange({ iso: '2026-03-05' }));
  act(() => editor.current.history.weightInput.onChangeText('2', 'lbs'));
  await act(async () => void editor.current.save());

  expect(update).toHaveBeenCalledWith({
    ...newest,
    name: 'Acorn',
    breed: 'Holland Lop',
    weight: [48, 32, 40],
    weight_date: [midnight(3, 8), midnight(3, 5), midnight(3, 1)],
    image: picture,
    images: [picture],
  });
  expect(publish.mock.calls).toEqual([['RefreshKits'], ['RefreshDashboard']]);
  expect(updateLitter).toHaveBeenCalledTimes(1);
  expect(close).toHaveBeenCalledTimes(1);
});

test('a second weighing of today is later than the first, one that is moved to today is not', async () => {
  const first = Date.now() - 1;
  const kit: Kit = { ...weighed, weight_date: [midnight(3, 1), first] };
  const update = jest.spyOn(KitService, 'update').mockResolvedValue(accepted as never);
  jest.spyOn(KitService, 'get').mockResolvedValue({ status: 200, ok: true, data: kit });
  const editor = edit({ kit, litterId: 7 });
  act(() => editor.current.history.edit(editor.current.history.entries[1]!));
  act(() => editor.current.history.onDayChange(thisDay()));
  act(() => void editor.current.history.submit());
  act(() => editor.current.history.weightInput.onChangeText('4', 'lbs'));
  await act(async () => void editor.current.save());
  const { weight = [], weight_date } = update.mock.lastCall?.[0] ?? {};
  const at = (ounces: number) => weight_date?.[weight?.indexOf(ounces) ?? -1] ?? 0;
  expect(at(48)).toBe(first);
  expect(at(64)).toBeGreaterThan(first);
  expect(at(40)).toBeLessThan(first);
});

test('a kit keeps its own unit, and a refused one stays open with its error', async () => {
  const add = jest.spyOn(KitService, 'addkit').mockResolvedValue({
    status: 422,
    ok: false,
    data: { errors: { given_id: ['The ID 4 is taken.'] } },
  } as never);
  const editor = edit({ isNewKit: true, litterId: 7, kit: { given_id: '4', weight_unit_short: 'kg' } });
  act(() => editor.current.history.setWeight('1.5'));
  await act(async () => void editor.current.save());
  expect(add).toHaveBeenCalledWith(
    expect.objectContaining({ id: 0, litter_id: 7, original_litter_id: 7, weight: ['1.5 kg'] }),
  );
  expect(editor.current.idError).toBe('The ID 4 is taken.');
  expect(show).toHaveBeenCalledWith('Failed', 'The ID 4 is taken.');
  expect(close).not.toHaveBeenCalled();

  act(() => editor.current.change({ given_id: '5' }));
  expect(editor.current.idError).toBeUndefined();
});

test('a kit without a unit is weighed as the account weighs', async () => {
  SetGlobalSettings('USD', 'DD/MM/YYYY', 'DD MMM', 'lbs-oz', 'Holland Lop', {});
  const add = jest.spyOn(KitService, 'addkit').mockResolvedValue(accepted);
  const editor = edit({ isNewKit: true, litterId: 7, kit: { given_id: '4' } });
  act(() => editor.current.history.weightInput.onChangeText('2', 'lbs'));
  await act(async () => void editor.current.save());
  expect(add).toHaveBeenCalledWith(expect.objectContaining({ weight: [32] }));
});
