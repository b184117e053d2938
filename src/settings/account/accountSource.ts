import { SettingsService } from '#/api/settings/SettingsService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { readSettings, storeSettings } from '#/core/settings/currentSettings';
import type { UserSettings } from '#/core/settings/UserSettings';
import { type Account, withUser } from '#/state/session/account';

/** The signed-in account, for the screens that are about the user in person. */
export const accountSource: RecordSource<undefined, Account, UserSettings> = {
  read: async () => withUser(await readSettings()),
  ask: () => SettingsService.getSettings(),
  recordOf: withUser,
  write: storeSettings,
};
