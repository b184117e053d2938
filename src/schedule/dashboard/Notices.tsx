/*
 * Keeps both dialogs mounted and lets the state of useNotices decide which is visible; that hook
 * holds the feature back while an announcement is there, so they don't overlap. Closing an
 * announcement only hides it, while OK also tells the server, and closing a feature puts it off
 * without an answer.
 */
import { NoticeDialog } from './NoticeDialog';
import type { useNotices } from './useNotices';

/** The dialogs in which our team speaks to the user. */
export function Notices({ notices }: { notices: ReturnType<typeof useNotices> }) {
  const { announcement, feature } = notices;
  return (
    <>
      <NoticeDialog
        buttons={[{ title: 'OK', onPress: notices.dismiss }]}
        html={announcement?.content ?? ''}
        title={announcement?.title ?? ''}
        visible={announcement !== undefined}
        onClose={notices.hide}
      />
      <NoticeDialog
        buttons={[
          { title: 'Accept', isRedButton: false, onPress: () => notices.answer(true) },
          { title: 'Not now', onPress: () => notices.answer(false) },
        ]}
        html={feature?.opt_in_message ?? ''}
        isBusy={notices.isAnswering}
        title="Congrats! You have been selected to try out a new feature."
        visible={feature !== undefined}
        onClose={notices.postpone}
      />
    </>
  );
}
