import { getFCMToken } from '#/api/LocalCache';
import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { clearAccountData } from './clearAccountData';
import { endRequests } from './endRequests';
import { flushBeforeLeaving } from './flushBeforeLeaving';

/**
 * Signs the device out at the server and then empties it. Resolves with false, and leaves the device as it is,
 * when that fails, or when the breeder would rather keep unsent work; the breeder has been told why.
 */
export async function endSession(): Promise<boolean> {
  if (!(await flushBeforeLeaving('account'))) return false;
  const answer = await AuthService.logout((await getFCMToken()) ?? '').catch(() => null);
  if (!answer?.data?.success) {
    if (answer?.data) AppAlert.show('Logout', answer.data.message ?? '');
    return false;
  }
  endRequests();
  await clearAccountData({ isForGood: true });
  return true;
}
