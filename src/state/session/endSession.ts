import { getFCMToken } from '#/api/LocalCache';
import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { emptyDevice } from './emptyDevice';

/**
 * Signs the device out at the server and then empties it. Resolves with false, and leaves the device as it is,
 * when that fails; the breeder has been told why.
 */
export async function endSession(): Promise<boolean> {
  const answer = await AuthService.logout((await getFCMToken()) ?? '').catch(() => null);
  if (!answer?.data?.success) {
    if (answer?.data) AppAlert.show('Logout', answer.data.message ?? '');
    return false;
  }
  await emptyDevice();
  return true;
}
