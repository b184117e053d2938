import { SettingsService } from '#/api/settings/SettingsService';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { prefetchAll } from '#/offline/CachePrefetch';
import { deviceFacts } from '#/platform/device';
import { accountOf, adoptAccount, identifyUser } from '#/state/session/account';

/** Brings the account's settings and the lists that screens paint first up to date, beside the start. */
export async function reloadAccount() {
  if (!(await TokenStorage.getAccessToken())) return;
  try {
    const account = accountOf(await SettingsService.getSettings(deviceFacts()));
    if (!account) return;
    identifyUser(account.user);
    adoptAccount(account);
    void prefetchAll();
  } catch (error) {
    console.log('The settings were not reloaded', error);
  }
}
