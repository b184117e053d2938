import { setAdminRole, setInstallDetail } from '#/api/LocalCache';
import { SettingsService } from '#/api/settings/SettingsService';
import { AppAlert } from '#/core/alerts';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { ensureOwnFarm, setFarmSwitcher } from '#/core/requests/ownFarmCheck';
import { isSessionExpired } from '#/core/requests/SessionExpired';
import { readSettings } from '#/core/settings/currentSettings';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { switchToOwnFarm } from '#/offline/farm/switchToOwnFarm';
import { deviceFacts } from '#/platform/device';
import { accountOf, adoptAccount, applyAccount, withUser, identifyUser } from '#/state/session/account';
import { loseSession } from '#/state/session/loseSession';
import { registerPush } from '#/state/session/registerPush';

/** Where the app opens; "stuck" when a signed-in breeder's settings can't be had from anywhere. */
export type Start = 'signIn' | 'home' | 'schedule' | 'stuck';

/** How long the start picture may stand on a network that lets nothing through. */
const patience = 3000;

/** What the device knows of the last session. The account's settings apply at once. */
async function lastSession() {
  setFarmSwitcher(() => switchToOwnFarm());
  const [token, settings] = await Promise.all([TokenStorage.getAccessToken(), readSettings()]);
  const cached = token ? withUser(settings) : null;
  if (cached) applyAccount(cached);
  return { token, cached };
}

/** Whether the last session can go on before the server has answered. */
export async function canGoHome(): Promise<boolean> {
  const isOnline = NetworkStatus.whenCertain();
  const { cached } = await lastSession();
  return Boolean(cached && (await isOnline));
}

/**
 * Decides where the app opens. With the last settings at hand, `goHome` is called before the server answers: at once where
 * there is internet, and soon where nobody knows. What comes back then only tells whether the session still holds.
 */
export async function findStart(goHome: () => void): Promise<Start> {
  void setInstallDetail({ installed_date: Math.floor(Date.now() / 1000) });
  // At its start iOS has yet to find out whether there is internet, and mostly knows before our server has answered.
  const isOnline = NetworkStatus.whenCertain(patience);
  const { token, cached } = await lastSession();
  if (!token) return 'signIn';
  if (cached) identifyUser(cached.user);
  const reachable = await Promise.race([NetworkStatus.isConnected(), isOnline]);
  if (reachable === false) return cached ? 'schedule' : 'stuck';
  let isWaiting = true;
  let hasEnded = false;
  let isHome = false;
  if (cached)
    void isOnline.then((isSure) => {
      isHome = !hasEnded && (isSure ?? isWaiting);
      if (isHome) goHome();
    });

  void setAdminRole('admin');
  try {
    const asked = SettingsService.getSettings(deviceFacts()).finally(() => (isWaiting = false));
    const account = accountOf(await asked);
    if (account) {
      identifyUser(account.user);
      adoptAccount(account);
      void ensureOwnFarm().catch((error: unknown) => console.log('The farm is not certain', error));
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
  await isOnline;
  return isHome ? 'home' : 'schedule';
}
