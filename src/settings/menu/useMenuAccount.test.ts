import { act, renderHook } from '@testing-library/react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { AppEventBus, EventSubscription } from '#/core/events';
import { readSettings, storeSettings } from '#/core/settings/currentSettings';
import { GlobalSettings } from '#/core/settings/GlobalSettings';
import type { UserSettings } from '#/core/settings/UserSettings';

import { useMenuAccount } from './useMenuAccount';

jest.mock('#/api/settings/SettingsService', () => ({ SettingsService: { getSettings: jest.fn() } }));

const getSettings = jest.mocked(SettingsService.getSettings);
const settings = (currency: string) =>
  ({
    user: { id: 1, email: 'ann@barn.example', currency },
    features: [{ key: 'farm_management', status: 'active' }],
    chains: [{ id: 7, name: 'Meat', items: [{ id: 70, name: 'Weigh', days: 14, icon: 'weigh' }] }],
  }) as unknown as UserSettings;
const answer = (data: UserSettings) => ({ status: 200, ok: true, data });

test('what a settings screen saves holds in the whole app, also when the reload fails', async () => {
  await storeSettings(settings('EUR'));
  getSettings.mockRejectedValueOnce(new Error('Network request failed'));
  const { result } = renderHook(useMenuAccount);
  await act(() => new Promise<void>((done) => setTimeout(done)));
  expect(result.current.userData).toMatchObject({
    currency: 'EUR',
    breedchains: { 7: { days: { 70: '14' }, icon: { 70: 'weigh' }, name: { 70: 'Weigh' } } },
  });

  getSettings.mockResolvedValueOnce(answer(settings('USD')));
  const onScheduleSettings = jest.fn();
  AppEventBus.subscribe(EventSubscription.ScheduleSettingsEvent, onScheduleSettings);
  await act(async () => AppEventBus.publish(EventSubscription.SettingsEvent, { isRefresh: true }));
  expect(onScheduleSettings).toHaveBeenCalledTimes(1);
  expect(result.current.userData?.currency).toBe('USD');
  expect((await readSettings())?.user?.currency).toBe('USD');

  getSettings.mockRejectedValueOnce(new Error('Network request failed'));
  await act(async () => result.current.AfterSave({ ...result.current.userData!, currency: 'CAD' }));
  expect(GlobalSettings.Currency).toBe('CAD');
  expect(GlobalSettings.Features).toHaveLength(1);
});
