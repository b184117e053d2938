/*
 * Checks where openMessageLink leads for addresses, unknown targets and a settings screen. The
 * alert and the external opener are mocked and navigation is a plain mock function, so each test
 * reads the outcome from their calls.
 */
import { storeSettings } from '#/core/settings/currentSettings';
import type { UserSettings } from '#/core/settings/UserSettings';
import { showAlert } from '#/platform/alert';
import { openExternal } from '#/platform/openExternal';

import { openMessageLink } from './openMessageLink';

jest.mock('#/platform/alert', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/openExternal', () => ({ openExternal: jest.fn(async () => {}) }));

const navigate = jest.fn();
const open = (target: string, isInternal = true) =>
  openMessageLink({ isInternal, label: 'here', target }, { navigate });

// Clearing drops the recorded calls but keeps the implementations, so openExternal still returns a
// promise in each test.
beforeEach(() => jest.clearAllMocks());

test('an address opens without the quotes around it', async () => {
  await open('"https://blog.test/a"', false);
  expect(openExternal).toHaveBeenCalledWith('https://blog.test/a');
});

// The internal names match no case and reach the default branch; "constructor" would be found by a
// lookup in a plain object, but not by the switch. The last target isn't internal and is refused
// on the way through openAddress.
test.each([
  ['barns', true],
  ['', true],
  ['constructor', true],
  ['javascript:alert(1)', false],
])('a link to "%s" is called invalid', async (target, isInternal) => {
  await open(target, isInternal);
  expect(showAlert).toHaveBeenCalledWith({ title: 'Failed', message: 'Sorry, link is invalid' });
  expect(navigate).not.toHaveBeenCalled();
  expect(openExternal).not.toHaveBeenCalled();
});

test('the schedule settings get the account with its task templates', async () => {
  const chains = [{ id: 7, name: 'Meat', items: [{ id: 70, name: 'Weigh', days: 14, icon: 'weigh' }] }];
  // The settings must be stored first, because the link reads the account from them when it opens.
  // They hold no treatment_chains, hence the empty treatChains below.
  await storeSettings({ user: { id: 1 }, chains, litter_chains: [] } as unknown as UserSettings);
  await open('settings-schedule');
  expect(navigate).toHaveBeenCalledWith('MenuList', {
    screen: 'SettingScheduleNew',
    initial: false,
    params: expect.objectContaining({
      key: 'ScheduleTab',
      userData: expect.objectContaining({ id: 1, breedchains: { 7: expect.anything() } }),
      chainsData: chains,
      treatChains: [],
    }),
  });
});
