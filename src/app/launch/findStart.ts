import { setAdminRole, setInstallDetail } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { onOwnFarm, reachOwnFarmBy } from '#/core/requests/ownFarm';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import { readSettings } from '#/core/settings/currentSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { toOwnFarm } from '#/offline/farm/toOwnFarm';
import { deviceFacts } from '#/platform/device';
import { accountOf, adoptAccount, applyAccount, withUser, identifyUser } from '#/state/session/account';
import { loseSession } from '#/state/session/loseSession';
import { registerPush } from '#/state/session/registerPush';

/** Where the app opens; "stuck" when a signed-in breeder's settings can't be had from anywhere. */
export type Start = 'signIn' | 'home' | 'schedule' | 'stuck';

/** What the device knows of the last session. The account's settings apply at once. */
async function lastSession() {
  reachOwnFarmBy(() => toOwnFarm());
  const [reachable, token, settings] = await Promise.all([
    NetworkStatus.isConnected(),
    TokenStorage.getAccessToken(),
    readSettings(),
  ]);
  const cached = token ? withUser(settings) : null;
  if (cached) applyAccount(cached);
  return { reachable, token, cached };
}

/** Whether the last session can go on before the server has answered. */
export async function canGoHome(): Promise<boolean> {
  const { reachable, cached } = await lastSession();
  return Boolean(cached && (reachable ?? (await NetworkStatus.whenCertain())));
}

/**
 * Decides where the app opens. With the last settings at hand and a network, `goHome` is called before the server
 * answers; what comes back then only tells whether the session still holds.
 */
export async function findStart(goHome: () => void): Promise<Start> {
  void setInstallDetail({ installed_date: Math.floor(Date.now() / 1000) });
  const { reachable, token, cached } = await lastSession();
  if (!token) return 'signIn';
  if (cached) identifyUser(cached.user);
  if (reachable === false) return cached ? 'schedule' : 'stuck';
  // At its start iOS has yet to find out whether there is internet, and mostly knows before our server has answered.
  const isOnline = Promise.resolve(reachable ?? NetworkStatus.whenCertain());
  let hasEnded = false;
  if (cached) void isOnline.then((isSure) => isSure && !hasEnded && goHome());

  void setAdminRole('admin');
  try {
    const account = accountOf(await SettingsService.getSettings(deviceFacts()));
    if (account) {
      identifyUser(account.user);
      adoptAccount(account);
      void onOwnFarm().catch((error: unknown) => console.log('The farm is not certain', error));
      void registerPush({ onlyIfNone: true });
      return 'home';
    }
  } catch (error) {
    if (isSessionExpired(error)) {
      hasEnded = true;
      AppAlert.show('Login Error', 'Your login token expired. Please try to login again.');
      await loseSession();
      return 'signIn';
    }
  }
  if (!cached) return 'stuck';
  return (await isOnline) ? 'home' : 'schedule';
}
