import { SettingsService } from '#/api/settings/SettingsService';
import { accepted } from '#/core/requests/Answer';
import { readSettings, storeSettings } from '#/core/settings/currentSettings';
import { formatsCheck } from '#/core/settings/formats';
import type { RabbitryInfo, UserSettings } from '#/core/settings/UserSettings';
import { saveAccount } from './saveAccount';

jest.mock('#/api/settings/SettingsService', () => ({
  SettingsService: { save: jest.fn(), getSettings: jest.fn() },
}));
const save = jest.mocked(SettingsService.save);

/** What the server has, whatever the device knows. */
const store = (settings: object) =>
  jest.mocked(SettingsService.getSettings).mockResolvedValue(accepted(settings as UserSettings));

const chain = (id: number) => ({
  id,
  name: 'Chain',
  items: [{ id: id * 10, name: 'Weigh', days: 2, icon: 'i' }],
});
const passwords = { password: 'old', new_password: 'new', new_password_confirmation: 'new' };

test('a save sends the whole account with all its chains, and keeps only what the server accepted', async () => {
  await storeSettings({ user: { id: 1, name: 'Ann', currency: 'USD' } } as unknown as UserSettings);
  store({
    user: { id: 1, name: 'Ann', currency: 'EUR' },
    chains: [chain(1)],
    litter_chains: [chain(2)],
    treatment_chains: [chain(3)],
  });

  save.mockResolvedValueOnce({ status: 200, ok: true, data: { success: ['Saved'] } });
  await saveAccount(() => ({ name: 'Anna' }), passwords);
  const [sent] = save.mock.calls[0] ?? [];
  expect(sent).toMatchObject({ id: 1, name: 'Anna', currency: 'EUR', ...passwords });
  expect(Object.keys(sent?.breedchains ?? {})).toEqual(['1', '2', '3']);
  expect((await readSettings())?.user).toEqual({ id: 1, name: 'Anna', currency: 'EUR' });

  save.mockResolvedValueOnce({ status: 422, ok: false, data: null });
  await saveAccount(() => ({ name: '' }));
  expect((await readSettings())?.user?.name).toBe('Ann');
});

test('without the newest account nothing is sent', async () => {
  save.mockClear();
  store({});
  expect((await saveAccount(() => ({ name: 'Anna' }))).ok).toBe(false);
  expect(save).not.toHaveBeenCalled();
});

test('no check of the formats from before or during a save counts, even if its answer is lost', async () => {
  const check = jest.spyOn(formatsCheck, 'check').mockResolvedValue(null);
  store({ user: { id: 1 } });
  save.mockImplementationOnce(async () => {
    // Another form saves while the server may have changed them already.
    await formatsCheck.ensure();
    await formatsCheck.ensure();
    throw new Error('Network request failed');
  });
  await formatsCheck.ensure();
  await expect(saveAccount(() => ({ date_format: 'INT' }))).rejects.toThrow('Network');
  await formatsCheck.ensure();
  expect(check).toHaveBeenCalledTimes(4);
});

test('until the next answer, the device has the chains and the rabbitry as they were saved', async () => {
  const rabbitry = { id: 4, name: 'Old Mill', city: 'Decorah' };
  store({ user: { id: 1 }, chains: [chain(1)], rabbitry });
  save.mockResolvedValue({ status: 200, ok: true, data: { success: ['Saved'] } });
  const changed = { 1: { name: { 10: 'Weigh', new_1: 'Tattoo' }, days: { 10: '2', new_1: '30' }, icon: {} } };
  const info = { name: 'New Mill' } as RabbitryInfo;
  await saveAccount(() => ({ breedchains: changed, rabbitry_info: info }));
  const known = await readSettings();
  expect(known?.chains?.[0]?.items.map(({ name }) => name)).toEqual(['Weigh', 'Tattoo']);
  expect(known?.rabbitry).toEqual({ ...rabbitry, name: 'New Mill' });
});
