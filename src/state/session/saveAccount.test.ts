import { SettingsService } from '#/api/settings/SettingsService';
import { readSettings, storeSettings } from '#/core/settings/currentSettings';
import type { RabbitryInfo, UserSettings } from '#/core/settings/UserSettings';
import { saveAccount } from './saveAccount';

jest.mock('#/api/settings/SettingsService', () => ({ SettingsService: { save: jest.fn() } }));
const save = jest.mocked(SettingsService.save);

const chain = (id: number) => ({
  id,
  name: 'Chain',
  items: [{ id: id * 10, name: 'Weigh', days: 2, icon: 'i' }],
});
const passwords = { password: 'old', new_password: 'new', new_password_confirmation: 'new' };

test('a save sends the whole account with all its chains, and keeps only what the server accepted', async () => {
  await storeSettings({
    user: { id: 1, name: 'Ann', currency: 'EUR' },
    chains: [chain(1)],
    litter_chains: [chain(2)],
    treatment_chains: [chain(3)],
  } as unknown as UserSettings);

  save.mockResolvedValueOnce({ status: 200, ok: true, data: { success: ['Saved'] } });
  await saveAccount({ name: 'Anna' }, passwords);
  const [sent] = save.mock.calls[0] ?? [];
  expect(sent).toMatchObject({ id: 1, name: 'Anna', currency: 'EUR', ...passwords });
  expect(Object.keys(sent?.breedchains ?? {})).toEqual(['1', '2', '3']);
  expect((await readSettings())?.user).toEqual({ id: 1, name: 'Anna', currency: 'EUR' });

  save.mockResolvedValueOnce({ status: 422, ok: false, data: null });
  await saveAccount({ name: '' });
  expect((await readSettings())?.user?.name).toBe('Anna');
});

test('the next save sends the chains and the rabbitry as the last one has changed them', async () => {
  const rabbitry = { id: 4, name: 'Old Mill', city: 'Decorah' };
  await storeSettings({ user: { id: 1 }, chains: [chain(1)], rabbitry } as unknown as UserSettings);
  save.mockResolvedValue({ status: 200, ok: true, data: { success: ['Saved'] } });
  const changed = { 1: { name: { 10: 'Weigh', new_1: 'Tattoo' }, days: { 10: '2', new_1: '30' }, icon: {} } };
  await saveAccount({ breedchains: changed, rabbitry_info: { name: 'New Mill' } as RabbitryInfo });
  await saveAccount({ name: 'Ann' });
  expect(save.mock.lastCall?.[0].breedchains?.[1]?.name).toEqual(changed[1].name);
  expect(save.mock.lastCall?.[0].rabbitry_info).toEqual({ ...rabbitry, name: 'New Mill' });
});
