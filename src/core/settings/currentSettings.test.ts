import { changeUser, getUsagePurpose, readSettings, storeSettings } from '#/core/settings/currentSettings';
import { GlobalSettings, setPedigreeSettings } from '#/core/settings/GlobalSettings';
import type { User, UserSettings } from '#/core/settings/UserSettings';
import { deviceStorage } from '#/core/storage/deviceStorage';

const user = { id: 7, email: 'ann@example.com', currency: 'USD' } as User;

beforeEach(() => deviceStorage.clear());

test('accepted changes of several screens stand together in the newest settings', async () => {
  await storeSettings({ user, features: [{ key: 'health', status: 'active' }] });
  await Promise.all([changeUser({ currency: 'EUR' }), changeUser({ default_prefix: 'FBR' })]);
  setPedigreeSettings({ generations: 4 });

  expect(await readSettings()).toEqual({
    user: { ...user, currency: 'EUR', default_prefix: 'FBR', pedigree_settings: { generations: 4 } },
    features: [{ key: 'health', status: 'active' }],
  });
  expect(GlobalSettings.PedigreeSettings).toEqual({ generations: 4 });
});

test('a change without stored settings stores no half account', async () => {
  await changeUser({ currency: 'EUR' });
  expect(await readSettings()).toBeNull();
});

test.each<[string, UserSettings | null, boolean]>([
  ['nothing stored', null, true],
  ['no user', {}, true],
  ['never asked', { user: { ...user, usage_purpose: null } }, true],
  ['no purpose', { user: { ...user, usage_purpose: [] } }, false],
  ['pets', { user: { ...user, usage_purpose: ['pets'] } }, false],
  ['show and meat', { user: { ...user, usage_purpose: ['show', 'meat'] } }, true],
])('butchering concerns an account with %s: %p', async (_, settings, expected) => {
  await storeSettings(settings);
  expect(await getUsagePurpose()).toBe(expected);
});
