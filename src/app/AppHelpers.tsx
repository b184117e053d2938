import { useEffect } from 'react';

import { followBrowserBack } from '#/app/navigation/followBrowserBack';
import { UpdateDialog } from '#/app/update/UpdateDialog';
import { onShake } from '#/platform/shake';
import { configureChat, openSupportChat, SupportChatWindow } from '#/platform/supportChat';

/** What stands by on every screen: the browser's Back, the support chat, which a shake opens, and the news of updates. */
export function AppHelpers() {
  useEffect(() => {
    configureChat();
    return onShake(openSupportChat);
  }, []);
  useEffect(() => followBrowserBack(), []);

  return (
    <>
      <SupportChatWindow />
      <UpdateDialog isCheckOnResume />
    </>
  );
}
