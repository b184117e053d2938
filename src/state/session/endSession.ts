import { clearAsync, getFCMToken } from '#/api/LocalCache';
import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { deletePushToken } from '#/platform/push';

/**
 * Signs the device out at the server and then empties it. Resolves with false, and leaves the device as it is,
 * when the server refuses; the breeder has been told why.
 */
export async function endSession(): Promise<boolean> {
  const { data } = await AuthService.logout((await getFCMToken()) ?? '');
  if (!data?.success) {
    if (data) AppAlert.show('Logout', data.message ?? '');
    return false;
  }
  await deletePushToken().catch((error: unknown) => console.log('The push token was not deleted', error));
  await clearAsync();
  return true;
}
