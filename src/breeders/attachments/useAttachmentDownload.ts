import { useState } from 'react';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { AppAlert, AppCustomAlert } from '#/core/alerts';
import { downloadFile, type DownloadResult } from '#/core/downloadFile';
import { ErrorMessages } from '#/ui/tables/messages';

/** Brings the file of an attachment to the device, and says what became of it. */
export function useAttachmentDownload() {
  const [isDownloading, setDownloading] = useState(false);

  async function download(attachment: Attachment) {
    setDownloading(true);
    const result = await fetchAttachment(attachment);
    setDownloading(false);
    if (result) tell(result);
  }

  return { isDownloading, download };
}

async function fetchAttachment({ id, filename, filetype }: Attachment): Promise<DownloadResult | null> {
  const address = await BreederService.getAttachmentUrl(id, true);
  if (!address) return null;
  // A refusal comes as text, too, and a browser would open it as a page.
  if (!/^https?:\/\//i.test(address)) return 'failed';
  return downloadFile({ address, name: filename, mime: filetype });
}

function tell(result: DownloadResult) {
  switch (result) {
    case 'done':
      return AppAlert.show('Download Successfully', 'Download successfully.');
    case 'denied':
      return AppAlert.show('Permission denied', 'Storage access permission is required to download.');
    case 'never_ask_again': {
      const { title, message, info } = ErrorMessages.StoragePrmission;
      return AppCustomAlert.show(title, `${message}\n\n${info}`);
    }
    case 'not_shared':
      return AppAlert.show('PDF Share Failed', 'Failed to shared.');
    case 'failed':
      return AppAlert.show('Failed', 'Failed to download.');
  }
}
