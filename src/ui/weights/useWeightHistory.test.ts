import { act, renderHook } from '@testing-library/react-native';

import { AppAlert } from '#/core/alerts';
import { dayText, thisDay } from '#/core/dates/Day';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useWeightHistory } from './useWeightHistory';
import type { WeightEntry } from './WeightEntry';
import { readWeights, writeWeights } from './weightLists';

beforeEach(() => Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' }));
afterEach(() => jest.restoreAllMocks());

const ounces = (amount: number) => ({ amount, unit: 'Pound/Ounces' as const });
const stored: WeightEntry[] = [
  { id: '0', day: { iso: '2025-03-09' }, text: '2 lbs 3 oz', weight: ounces(35) },
  { id: '1', day: { iso: '2025-02-01' }, text: '2 lbs 0 oz', weight: ounces(32) },
];

type Options = Partial<Parameters<typeof useWeightHistory>[1]>;

function open(entries: WeightEntry[], options: Options = {}) {
  const view = renderHook(() =>
    useWeightHistory(entries, { isPounds: true, unit: 'Kilograms', title: 'Quillmere Breeder', ...options }),
  );
  const history = () => view.result.current;
  const type = (text: string, field: 'lbs' | 'oz') =>
    act(async () => history().weightInput.onChangeText(text, field));
  const submit = () => act(async () => void history().submit());
  const list = () => history().entries.map(({ day, text }) => `${dayText(day)} ${text}`);
  return { history, type, submit, list };
}

test('every weight that is added becomes an entry of its own, also in pounds and ounces', async () => {
  const { history, type, submit, list } = open(stored);
  await type('3', 'lbs');
  await submit();
  await act(async () => history().onDayChange({ iso: '2025-03-10' }));
  await type('2.5', 'lbs');
  await act(async () => history().weightInput.onBlur());
  expect(history().weightInput).toMatchObject({ lbsValue: '2', ozValue: '8' });
  await submit();
  expect(list()).toEqual([
    '10/03/2025 2 lbs 8 oz',
    `${dayText(thisDay())} 3 lbs 0 oz`,
    '09/03/2025 2 lbs 3 oz',
    '01/02/2025 2 lbs 0 oz',
  ]);
  expect(writeWeights(history().entries, 'Pound/Ounces').weight).toEqual([40, 48, 35, 32]);
});

test('an entry is changed in place, and a deleted one takes its selection along', async () => {
  const { history, type, submit, list } = open(stored);
  await act(async () => history().edit(stored[0]!));
  expect(history()).toMatchObject({ isEditing: true, day: { iso: '2025-03-09' } });
  expect(history().weightInput).toMatchObject({ lbsValue: '2', ozValue: '3.00' });
  await act(async () => history().onDayChange({ iso: '2025-03-08' }));
  await type('4', 'lbs');
  await submit();
  expect(list()).toEqual(['08/03/2025 4 lbs 3 oz', '01/02/2025 2 lbs 0 oz']);

  await act(async () => history().edit(stored[1]!));
  await act(async () => history().remove(stored[1]!));
  await type('1', 'lbs');
  await submit();
  expect(history().entries.map(({ id }) => id)).toEqual([expect.stringMatching('new'), '0']);
});

test('entries that name their unit, the newest first', async () => {
  const kit: WeightEntry[] = [
    { id: '0', day: { iso: '2025-02-01' }, text: '2.5 kg', weight: { amount: 2.5, unit: 'Kilograms' } },
  ];
  const { history, submit, list } = open(kit, { isPounds: false, suffix: 'kg', isSorted: true });
  await act(async () => history().edit(kit[0]!));
  expect(history().weight).toBe('2.5');
  await act(async () => history().clear());
  await act(async () => history().setWeight('2'));
  await act(async () => history().onDayChange({ iso: '2025-01-01' }));
  await submit();
  expect(list()).toEqual(['01/02/2025 2.5 kg', '01/01/2025 2 kg']);
});

test('a stored weight in grams gets another day without being typed anew', async () => {
  const weight = { amount: 907.185, unit: 'Grams' as const };
  const { history, submit, list } = open([{ id: '0', day: { iso: '2025-02-01' }, text: 907.185, weight }], {
    isPounds: false,
    unit: 'Grams',
  });
  await act(async () => history().edit(history().entries[0]!));
  await act(async () => history().onDayChange({ iso: '2025-01-31' }));
  await submit();
  expect(list()).toEqual(['31/01/2025 907.185']);
  expect(history().isEditing).toBe(false);
});

test('what is no weight is not added', async () => {
  const show = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const { submit, type, list } = open([]);
  await submit();
  await type('.', 'lbs');
  await submit();
  expect(show.mock.calls).toEqual(Array(2).fill(['Quillmere Breeder', 'Enter Weight']));
  expect(list()).toEqual([]);
});

test('a record keeps its unit, whatever the user weighs in', () => {
  const at = Date.UTC(2025, 1, 1, 17);
  const entries = readWeights({ weight: [2.5], weight_date: [at], weight_unit: 'Kilograms' });
  const weight = { amount: 2.5, unit: 'Kilograms' };
  expect(entries).toEqual([{ id: '2025-02-01 88', day: { iso: '2025-02-01' }, at, text: 2.5, weight }]);
  const added = { id: '1', day: null, text: '2 lbs 3 oz', weight: ounces(35) };
  expect(writeWeights([...entries, added], 'Kilograms')).toMatchObject({
    weight: [2.5, 0.9922],
    // An untouched weighing keeps its stored moment, because midnight differs between time zones.
    weight_date: [at, null],
  });
});
