import { SettingsService } from '#/api/settings/SettingsService';
import { ensureOwnFarm } from '#/core/requests/ownFarmCheck';
import { TokenStorage } from '#/core/storage/TokenStorage';
import { clearStorage } from '#/offline/clearStorage';
import { executeQueue } from '#/offline/queue';
import { restartOtherTabs } from '#/platform/acrossTabs';
import { startAnalytics } from '#/platform/analytics';
import { setCrashUser } from '#/platform/crashReports';
import { setChatUser } from '#/platform/chatUser';
import { accountOf, adoptAccount, type Account } from '#/state/session/account';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

export const accountMissing = "We couldn't load your account. Please try again.";

type Steps = {
  /** Names the user to crash reporting. */
  email?: string;
  /** The code of a sign-in with Apple, needed to delete the account one day. */
  appleCode?: string;
};

/** Queued work belongs to a farm, so the queue runs only after the device has one. */
async function startWork() {
  await ensureOwnFarm().catch((error: unknown) => console.log('The farm is not certain', error));
  restartOtherTabs();
  await executeQueue();
}

/**
 * Takes the device into an account with the sign-in cookie that the server has given.
 * The device is emptied first; work that was done offline is kept for its owner.
 * Resolves with null when the server's settings name no account.
 */
export async function startSession(
  accessToken: string,
  { email, appleCode }: Steps = {},
): Promise<Account | null> {
  await clearStorage();
  store.dispatch(TaskActions.reset_tasks());
  if (email) setCrashUser({ email });
  if (appleCode) await TokenStorage.setAuthorizationCode(appleCode);
  await TokenStorage.setAccessToken(accessToken);
  const account = accountOf(await SettingsService.getSettings());
  if (!account) return null;
  const { user } = account;
  setChatUser(user.email, String(user.id));
  void startAnalytics({ id: String(user.id), email: user.email });
  TokenStorage.saveSettings({
    dateFormat: user.date_format_js,
    dateFormatShort: user.date_format_js_short,
    currency: user.currency,
    weightUnit: user.weight_slug,
    defaultBreed: user.default_breed,
    dafaultPrefix: user.default_prefix,
  });
  adoptAccount(account);
  void startWork();
  return account;
}
