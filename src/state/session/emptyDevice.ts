import { clearDevice } from '#/offline/clearDevice';
import { restartOtherTabs } from '#/platform/acrossTabs';
import { forgetFiles } from '#/platform/files';
import { clearCookies } from '#/platform/http';
import { deletePushToken } from '#/platform/push';
import { forgetChatUser } from '#/platform/chatUser';
import { store } from '#/state/store';
import { TaskActions } from '#/state/tasks/TaskActions';

/** Leaves nothing of the account on this device, but for unsent work if its owner may come back for it. */
export async function emptyDevice(leaving?: { isForGood: boolean }): Promise<void> {
  await deletePushToken().catch((error: unknown) => console.warn('The push token was not deleted', error));
  await clearCookies().catch((error: unknown) => console.warn('The cookies were not deleted', error));
  await forgetFiles().catch((error: unknown) => console.warn('The files were not deleted', error));
  forgetChatUser();
  store.dispatch(TaskActions.reset_tasks());
  await clearDevice(leaving);
  restartOtherTabs();
}
