import { useState } from 'react';

import type { Attachment } from '#/api/breeders/Attachment';
import { BreederService } from '#/api/breeders/BreederService';
import { downloadFile, type DownloadResult } from '#/core/downloadFile';
import { type DownloadWords, tellDownload } from '#/ui/dialogs/tellDownload';

/** Brings the file of an attachment to the device, and says what became of it. */
export function useAttachmentDownload() {
  const [isDownloading, setDownloading] = useState(false);

  async function download(attachment: Attachment) {
    setDownloading(true);
    const result = await fetchAttachment(attachment);
    setDownloading(false);
    if (result) tellDownload(result, words);
  }

  return { isDownloading, download };
}

async function fetchAttachment({ id, filename, filetype }: Attachment): Promise<DownloadResult | null> {
  const address = await BreederService.getAttachmentUrl(id, true);
  if (!address) return null;
  // A refusal is answered as plain text too, and a browser would open it as a relative address.
  if (!/^https?:\/\//i.test(address)) return 'failed';
  return downloadFile({ address, name: filename, mime: filetype });
}

const words: DownloadWords = {
  done: ['Download Successfully', 'Download successfully.'],
  notShared: 'Failed to shared.',
  failed: 'Failed to download.',
};
