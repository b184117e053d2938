import { clearStorage } from '#/offline/clearStorage';
import { restartOtherTabs } from '#/platform/acrossTabs';
import { forgetFiles } from '#/platform/files';
import { clearCookies } from '#/platform/http';
import { deletePushToken } from '#/platform/push';
import { forgetChatUser } from '#/platform/chatUser';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Deletes the account's data from this device. Unsent work stays for the next sign-in, unless `isForGood` is set. */
export async function clearAccountData(leaving?: { isForGood: boolean }): Promise<void> {
  await deletePushToken().catch((error: unknown) => console.warn('The push token was not deleted', error));
  await clearCookies().catch((error: unknown) => console.warn('The cookies were not deleted', error));
  await forgetFiles().catch((error: unknown) => console.warn('The files were not deleted', error));
  forgetChatUser();
  store.dispatch(TaskActions.reset_tasks());
  await clearStorage(leaving);
  restartOtherTabs();
}
