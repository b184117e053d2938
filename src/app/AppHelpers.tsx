import { useEffect, useState } from 'react';

import { UpdateDialog } from '#/app/update/UpdateDialog';
import { onShake } from '#/platform/shake';
import { configureChat, SupportChat, SupportChatWindow } from '#/platform/supportChat';

/** What stands by on every screen: the support chat, which a shake opens, and the news of updates. */
export function AppHelpers() {
  const [isChatOpening, setChatOpening] = useState(false);

  useEffect(() => {
    configureChat();
    return onShake(() => setChatOpening(true));
  }, []);

  // Mounting the chat opens it; the next shake must be able to open it again.
  useEffect(() => setChatOpening(false), [isChatOpening]);

  return (
    <>
      {isChatOpening && <SupportChat />}
      <SupportChatWindow />
      <UpdateDialog isCheckOnResume />
    </>
  );
}
