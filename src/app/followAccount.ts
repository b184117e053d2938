import { AppState } from 'react-native';

import { SettingsService } from '#/api/settings/SettingsService';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { accountOf, adoptAccount } from '#/state/session/account';

const tenMinutes = 10 * 60 * 1000;

/** Brings the settings up to date when the app returns from the background: it may have lain there for a week. */
export function followAccount() {
  let asked = Date.now();
  const watch = AppState.addEventListener('change', (state) => {
    if (state !== 'active' || Date.now() - asked < tenMinutes) return;
    asked = Date.now();
    refresh().catch((error: unknown) => console.log('The settings were not refreshed', error));
  });
  return () => watch.remove();
}

async function refresh() {
  if (!(await TokenStorage.getAccessToken())) return;
  const account = accountOf(await askIfOnline(() => SettingsService.getSettings()));
  if (account) adoptAccount(account);
}
