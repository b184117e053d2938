import { act, renderHook } from '@testing-library/react-native';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { AppAlert } from '#/core/alerts';
import { useButcherEntry } from './useButcherEntry';

jest.mock('#/core/settings/askSettings');

const bob = { id: 5, name: 'Bob', weight: [48], weight_unit: 'Pound/Ounces' } as Breeder;
const accepted = { status: 200, ok: true, data: { status: true } };

function open(breeder: Breeder, empty: '0' | '' = '', answer: object = accepted) {
  const send = jest.spyOn(BreederService, 'markAsButchered').mockResolvedValue(answer as typeof accepted);
  jest.spyOn(BreederService, 'getBreeder').mockResolvedValue({ status: 200, ok: true, data: breeder });
  const onSaved = jest.fn();
  const view = renderHook(() => useButcherEntry({ breeder, empty, onSaved }));
  const form = () => view.result.current;
  const save = () => act(async () => void (await form().save()));
  const sent = () => send.mock.calls.map(([, body]) => ('breeder' in body ? body.breeder : body));
  return { form, save, sent, onSaved };
}

afterEach(() => jest.restoreAllMocks());

test('stored weights go back as they are, entered ones as ounces', async () => {
  const { form, save, sent, onSaved } = open(bob);
  expect(form().before.weightInput).toMatchObject({ lbsValue: '3', ozValue: '' });
  for (const text of ['2.2', '2.25'])
    await act(async () => form().after.weightInput.onChangeText(text, 'lbs'));
  await act(async () => form().after.weightInput.onBlur());
  expect(form().after.weightInput).toMatchObject({ lbsValue: '2', ozValue: '4' });
  await save();
  expect(sent()).toMatchObject([{ name: 'Bob', weight: '48', butcher_weight: 36, butcher_value: 0 }]);
  expect(onSaved).toHaveBeenCalledTimes(1);
});

test('a stored weight that nobody could type so clearly holds up no save', async () => {
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const { form, save, sent } = open({ ...bob, weight: [907.185], weight_unit: 'Grams' });
  await save();
  expect(sent()).toMatchObject([{ weight: '907.185' }]);
  await act(async () => form().after.setWeight('1,250'));
  await save();
  expect([sent().length, show.mock.calls.length]).toEqual([1, 1]);
});

test.each([
  ['0', '0'],
  ['', 0],
] as const)('without weights, fields with %j send %j', async (empty, weight) => {
  const { save, sent } = open({ ...bob, weight: [] }, empty);
  await save();
  expect(sent()).toMatchObject([{ weight, butcher_weight: weight, butcher_value: weight }]);
});

test.each([
  [
    { status: 422, ok: false, data: { errors: { date: ['This day is to come.'] } } },
    ['This day is to come.'],
  ],
  [{ status: 404, ok: false, data: null }, []],
])('a refusal keeps the form open', async (answer, told) => {
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const { form, save, onSaved } = open(bob, '', answer);
  await save();
  expect(show.mock.calls.map(([, message]) => message)).toEqual(told);
  expect(onSaved).not.toHaveBeenCalled();
  expect(form().isSaving).toBe(false);
});
