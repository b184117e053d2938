import { clearAsync, getFCMToken } from '#/api/LocalCache';
import { AuthService } from '#/api/auth/AuthService';
import { AppAlert } from '#/core/alerts';
import { clearCookies } from '#/platform/http';
import { deletePushToken } from '#/platform/push';
import { forgetChatUser } from '#/platform/chatUser';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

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
  await deletePushToken().catch((error: unknown) => console.warn('The push token was not deleted', error));
  await clearCookies().catch((error: unknown) => console.warn('The cookies were not deleted', error));
  forgetChatUser();
  store.dispatch(TaskActions.reset_tasks());
  await clearAsync();
  return true;
}
