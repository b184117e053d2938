import { getFCMToken } from '#/api/LocalCache';
import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { emptyDevice } from './emptyDevice';
import { endRequests } from './endRequests';
import { settleWork } from './settleWork';

/**
 * Signs the device out at the server and then empties it. Resolves with false, and leaves the device as it is,
 * when that fails, or when the breeder would rather keep unsent work; the breeder has been told why.
 */
export async function endSession(): Promise<boolean> {
  if (!(await settleWork('account'))) return false;
  const answer = await AuthService.logout((await getFCMToken()) ?? '').catch(() => null);
  if (!answer?.data?.success) {
    if (answer?.data) AppAlert.show('Logout', answer.data.message ?? '');
    return false;
  }
  endRequests();
  await emptyDevice({ isForGood: true });
  return true;
}
