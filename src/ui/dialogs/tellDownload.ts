import { AppAlert, AppCustomAlert } from '#/core/alerts';
import type { DownloadResult } from '#/core/downloadFile';
import { ErrorMessages } from '#/ui/tables/messages';

export type DownloadWords = { done: [title: string, message: string]; notShared: string; failed: string };

/** Tells the user what became of a download. The words name the file; the rest is the same for all. */
export function tellDownload(result: DownloadResult, words: DownloadWords): void {
  switch (result) {
    case 'done':
      return AppAlert.show(...words.done);
    case 'denied':
      return AppAlert.show('Permission denied', 'Storage access permission is required to download.');
    case 'never_ask_again': {
      const { title, message, info } = ErrorMessages.StoragePrmission;
      return AppCustomAlert.show(title, `${message}\n\n${info}`);
    }
    case 'not_shared':
      return AppAlert.show('PDF Share Failed', words.notShared);
    case 'failed':
      return AppAlert.show('Failed', words.failed);
  }
}
