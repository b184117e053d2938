import { act, renderHook } from '@testing-library/react-native';

import type { Kit } from '#/api/kits/Kit';
import { AppAlert } from '#/core/alerts';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import { useKitsWeighing } from './useKitsWeighing';

test('a day picked in the day-first writing is sent as that day', async () => {
  Object.assign(GlobalSettings, { DateFormat: 'DD/MM/YYYY' });
  const alert = jest.spyOn(AppAlert, 'show').mockImplementation(() => {});
  const accept = async () => ({ status: 200, ok: true, data: { status: true } });
  const [sendKits, sendTotal] = [jest.fn(accept), jest.fn(accept)];
  const { result } = renderHook(() =>
    useKitsWeighing({
      groupId: 7,
      kits: [{ id: 1 }, { id: 2, current_weight: 3 }] as Kit[],
      showKits: jest.fn(),
      // Somebody else has weighed one of them since.
      askKits: async () => ({
        status: 200,
        ok: true,
        data: [{ id: 1 }, { id: 2, current_weight: 4 }] as Kit[],
      }),
      unit: 'Kilograms',
      knownTotal: 12.5,
      sendKits,
      sendTotal,
      onRefused: jest.fn(),
      onSaved: jest.fn(),
    }),
  );
  await act(async () => result.current.setDate({ iso: '2026-12-05' }));
  // Nothing was weighed yet.
  await act(async () => result.current.save());
  expect(sendKits).not.toHaveBeenCalled();
  expect(alert).toHaveBeenCalledWith('Failed', 'Enter the weight of at least one kit.');
  await act(async () => result.current.enter({ id: 1 }, '2.5'));
  await act(async () => result.current.save());
  expect(sendKits).toHaveBeenCalledWith(
    [
      expect.objectContaining({ current_weight_date: String(new Date(2026, 11, 5).getTime()) }),
      expect.objectContaining({ id: 2, current_weight: 4 }),
    ],
    new Date(2026, 11, 5).getTime(),
  );
  await act(async () => result.current.setTogether(true));
  await act(async () => result.current.save());
  expect(sendTotal).toHaveBeenCalledWith({
    date: '12/05/2026',
    weight: { amount: 12.5, unit: 'Kilograms' },
  });
});
