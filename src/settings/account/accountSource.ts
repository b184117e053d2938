import { getUser, setUser } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import type { UserSettings } from '#/core/settings/UserSettings';
import { type Account, withUser } from '#/state/session/account';

/** The signed-in account, for the screens that are about the user in person. */
export const accountSource: RecordSource<undefined, Account, UserSettings> = {
  read: async () => withUser(await getUser()),
  ask: () => SettingsService.getSettings(),
  recordOf: withUser,
  write: setUser,
};
