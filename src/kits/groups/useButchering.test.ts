import { act, renderHook } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { KitService } from '#/api/kits/KitService';
import { AppAlert } from '#/core/alerts';
import { accepted } from '#/core/requests/Answer';
import { alertRefusal } from '#/core/requests/refusal';
import { useButchering, type ButcheringOptions } from './useButchering';

jest.mock('#/core/settings/askSettings');

const kits: Kit[] = [
  { id: 1, given_id: 'A', weight_unit_short: 'lbs-oz', current_weight: 40 },
  { id: 2, given_id: 'B', weight_unit_short: 'lbs-oz', current_weight: 36 },
  { id: 3, given_id: 'C', weight_unit_short: 'lbs-oz' },
];

function open(options: Partial<ButcheringOptions> = {}, newest = [...(options.kits ?? kits)]) {
  const send = jest.fn().mockResolvedValue({ status: 200, ok: true, data: { status: true } });
  const onSaved = jest.fn();
  const view = renderHook(() =>
    useButchering({
      ...{ groupId: 7, kits, showKits: jest.fn(), askKits: async () => accepted(newest) },
      ...{ send, onSaved },
      ...options,
    }),
  );
  const form = () => view.result.current;
  const save = () => act(async () => form().save());
  const sent = (): Partial<Kit>[] => send.mock.lastCall?.[0];
  return { form, save, send, sent, onSaved };
}

test('only the kits that something was entered about are butchered', async () => {
  const { form, save, sent, send } = open();
  expect(form().canSave).toBe(false);
  act(() => form().enter(kits[1]!, { butcher_value: '12' }));
  act(() => form().setDate({ iso: '2026-03-05' }));
  await save();
  expect(sent()).toEqual([{ ...kits[1], butcher_value: '12' }]);
  expect(send.mock.lastCall[1]).toEqual({ iso: '2026-03-05' });
});

test('what was entered goes over what somebody else has recorded since', async () => {
  const { form, save, sent } = open({}, [{ ...kits[0]!, color: 'Lilac', current_weight: 44 }, kits[1]!]);
  act(() => form().enter(kits[0]!, { butcher_value: '12' }));
  await save();
  expect(sent()).toEqual([{ ...kits[0], color: 'Lilac', current_weight: 44, butcher_value: '12' }]);
});

test('a kit that was chosen needs no entry', async () => {
  const { save, sent } = open({ kits: [kits[0]!], isChosen: true });
  await save();
  expect(sent()).toEqual([kits[0]]);
});

test('totals are shared by the kits that are still here, and an empty one leaves each what it had', async () => {
  const { form, save, sent } = open({ kits: [...kits, { id: 4, sold_at: '2026-03-01 12:00:00' }] });
  act(() => {
    form().setTogether(true);
    form().enterTotals({ butcher_weight: { typed: 90, unit: 'Pound/Ounces' }, butcher_value: '20' });
  });
  await save();
  const shares = { butcher_weight: 30, butcher_value: 20 / 3 };
  expect(sent()).toEqual(kits.map((kit) => ({ ...kit, ...shares })));
  act(() => form().enterTotals({ current_weight: { typed: '7,5', unit: 'Pounds' } }));
  await save();
  expect(sent().map((kit) => kit.current_weight)).toEqual([40, 40, 40]);
});

test('together only those are butchered whom the user sees, and who still live here', async () => {
  const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const [moved, ...others] = kits as [Kit, Kit, Kit];
  jest.spyOn(KitService, 'get').mockResolvedValue(accepted({ ...moved, litter_id: 8 }));
  const [showKits, onRefused] = [jest.fn(), alertRefusal];
  const newest = [...others, { id: 4, given_id: 'D' }];
  const { form, save, send } = open({ showKits, onRefused }, newest);
  act(() => {
    form().enter(moved, { color: 'Blue' });
    form().setTogether(true);
    form().enterTotals({ butcher_value: '20' });
  });
  await save();
  expect(alert).toHaveBeenCalledWith('Failed', expect.stringContaining('A has left, D has come. '));
  expect(showKits).toHaveBeenCalledWith(newest);
  expect(send).not.toHaveBeenCalled();
  // Its own entry is still meant for it.
  act(() => form().setTogether(false));
  await save();
  expect(send.mock.lastCall[0]).toEqual([{ ...moved, litter_id: 8, color: 'Blue' }]);
});

test('all kits weighed in pounds get an equal part of both fields', async () => {
  const { form, save, sent } = open();
  act(() => {
    form().setTogether(true);
    const texts = { pounds: '10', ounces: '6' };
    form().enterTotals({ current_weight: { typed: 166, texts, unit: 'Pound/Ounces' } });
  });
  await save();
  const parts = { lbsValueCurrentWeight: 3, ozValueCurrentWeight: 2 };
  expect(sent()).toEqual(kits.map((kit) => ({ ...kit, ...parts, current_weight: 166 / 3 })));
});

test('after a refusal the same kits can be sent again', async () => {
  const send = jest.fn().mockResolvedValue({ status: 422, ok: false, data: {} });
  const onRefused = jest.fn();
  const { form, save, onSaved } = open({ send, onRefused });
  act(() => form().enter(kits[0]!, { color: 'Blue' }));
  await save();
  expect(onRefused).toHaveBeenCalledTimes(1);
  expect(onSaved).not.toHaveBeenCalled();
  await save();
  expect(send.mock.calls[1]).toEqual(send.mock.calls[0]);
});
