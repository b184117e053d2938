import { act, renderHook } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { accepted } from '#/core/requests/Answer';
import { useKitsSale } from './useKitsSale';

jest.mock('#/core/settings/askSettings');

const march = (day: number) => new Date(2026, 2, day).getTime();
const kits: Kit[] = [
  {
    id: 1,
    weight: [20, 16],
    weight_slug_array: ['1 lbs 4 oz', '1 lbs'],
    weight_date: [march(5), march(1)],
    weight_unit_short: 'lbs-oz',
  },
  { id: 2, weight: null },
  { id: 3, sold_at: '2026-03-01 12:00:00' },
];

function open(listed = kits, newest = listed) {
  const send = jest.fn().mockResolvedValue({ status: 200, ok: true, data: { status: true } });
  const askKits = async () => accepted(newest);
  const view = renderHook(() => useKitsSale({ kits: listed, askKits, send, onSaved: jest.fn() }));
  const form = () => view.result.current;
  const save = () => act(async () => form().save());
  return { form, save, sent: () => send.mock.lastCall?.[0] };
}

test('each kit goes at its own price, with its weighings from the first to the last', async () => {
  const { form, save, sent } = open();
  expect(form().canSave).toBe(false);
  act(() => form().setPrice(kits[0]!, ' 12.50 '));
  expect(form().canSave).toBe(true);
  await save();
  expect(sent()).toEqual([
    {
      ...kits[0],
      sale_value: '12.50',
      weight_data: [
        { id: 1, weight: '1 lbs', date: { iso: '2026-03-01' }, pounds: 16 },
        { id: 0, weight: '1 lbs 4 oz', date: { iso: '2026-03-05' }, pounds: 20 },
      ],
    },
    { ...kits[1], sale_value: null, weight_data: [] },
    { ...kits[2], sale_value: null },
  ]);
});

test('a kit is sent with what somebody else has recorded since', async () => {
  const { form, save, sent } = open([kits[1]!], [{ ...kits[1]!, color: 'Lilac' }, kits[2]!]);
  act(() => form().setPrice(kits[1]!, '9'));
  await save();
  expect(sent()).toEqual([{ ...kits[1], color: 'Lilac', sale_value: '9', weight_data: [] }]);
});

test.each([
  ['10', 3, '3.33'],
  ['2.01', 2, '1.01'],
  ['0', 3, ''],
  ['ten', 3, ''],
  ['10', 0, ''],
])('%j for %i kits is %j each, and nothing for one that was sold before', async (total, count, average) => {
  const here = Array.from({ length: count }, (_, id): Kit => ({ id: id + 10 }));
  const { form, save, sent } = open([...here, kits[2]!]);
  act(() => {
    form().setTogether(true);
    form().setTotal(total);
  });
  expect([form().average, form().canSave]).toEqual([average, average !== '']);
  if (!average) return;
  await save();
  const values = sent().map(({ sale_value }: { sale_value: string }) => sale_value);
  expect(values).toEqual([...here.map(() => average), null]);
});
