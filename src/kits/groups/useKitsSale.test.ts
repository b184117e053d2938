import { act, renderHook } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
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
  const [showKits, onSaved] = [jest.fn(), jest.fn()];
  const view = renderHook(
    (kits: Kit[]) =>
      useKitsSale({ groupId: 7, kits, askKits, showKits, sendsWeighings: true, send, onSaved }),
    { initialProps: listed },
  );
  const form = () => view.result.current;
  const save = () => act(async () => form().save());
  return { form, save, sent: () => send.mock.lastCall?.[0], send, showKits, onSaved, show: view.rerender };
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

describe('a kit that another device has changed meanwhile', () => {
  const [mine, other]: [Kit, Kit] = [
    { id: 1, given_id: '2201' },
    { id: 2, given_id: '2202' },
  ];
  const sold = { ...mine, sold_at: '2026-03-01 12:00:00' };

  test.each<[string, Kit | null, Kit[], string | null]>([
    ['moved', { ...mine, litter_id: 8 }, [other], null],
    ['sold', null, [sold, other], '2201 has been sold'],
    ['sold, and moved', sold, [other], '2201 has been sold'],
    ['butchered', { ...mine, alive: 0, survived: 1 }, [other], '2201 has been butchered'],
    ['deleted', null, [other], '2201 no longer exists'],
  ])('is %s', async (_, found, newest, told) => {
    const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
    const status = found ? 200 : 404;
    jest.spyOn(KitService, 'get').mockResolvedValue({ status, ok: status === 200, data: found });
    const { form, save, send, showKits } = open([mine, other], newest);
    act(() => form().setPrice(mine, '20'));
    act(() => form().setPrice(other, '30'));
    await save();
    if (!told)
      return expect(send.mock.lastCall[0]).toMatchObject([{ litter_id: 8, sale_value: '20' }, other]);
    expect(alert).toHaveBeenCalledWith('Failed', expect.stringContaining(told));
    expect(send).not.toHaveBeenCalled();
    expect(showKits).toHaveBeenCalledWith(newest);
    // Its entry is gone, and doesn't stop the others.
    expect(form().priceOf(mine)).toBe('');
  });

  test('keeps its place and its price when the list is loaded again without it', async () => {
    jest.spyOn(KitService, 'get').mockResolvedValue(accepted({ ...mine, litter_id: 8 }));
    const { form, save, sent, show } = open([mine, other], [other]);
    act(() => form().setPrice(mine, '20'));
    show([other]);
    expect(form().kits).toEqual([other, mine]);
    await save();
    expect(sent()).toMatchObject([{ sale_value: null }, { litter_id: 8, sale_value: '20' }]);
  });

  test('was sold by the save that got no answer', async () => {
    const newest = [mine];
    const { form, save, send, onSaved } = open([mine], newest);
    act(() => form().setPrice(mine, '20'));
    send.mockRejectedValueOnce(new Error('Network request failed'));
    await save();
    newest[0] = sold;
    await save();
    expect(send).toHaveBeenCalledTimes(1);
    expect(onSaved).toHaveBeenCalledTimes(1);
  });
});
