/*
 * Downloads one PDF with the cards of the given records and tells the user how it went. isPrinting
 * is true from the call until the download settles, which PrintFrame uses to show progress in
 * place of its button.
 */
import { useState } from 'react';

import type { CageCardTemplate } from '#/api/cages/CageCardTemplate';
import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { downloadFile } from '#/core/downloadFile';
import { path } from '#/core/requests/path';
import { apiBaseUri } from '#/platform/buildSettings';
import { type DownloadWords, tellDownload } from '#/ui/dialogs/tellDownload';
import { cardFileName } from './cardFileName';

const words: DownloadWords = {
  done: ['Download Successfully', 'PDF download successfully.'],
  notShared: 'Failed to shared PDF.',
  failed: 'Failed to download pdf.',
};

/** Has the server draw the cards of some records, all in one document, and hands that to the user. */
export function useCardPrinting() {
  const [isPrinting, setPrinting] = useState(false);

  async function print(template: CageCardTemplate, ids: Id[]) {
    setPrinting(true);
    // Template 4 with records 7 and 9 asks for a path ending in print-batch/4/7,9. A rejected
    // download becomes null here, so the lines below still run and isPrinting can't stay true
    // after a failure.
    const result = await downloadFile({
      address: apiBaseUri + path`admin/cage-cards/print-batch/${template.id}/` + ids.join(','),
      name: cardFileName(template, new Date()),
      mime: 'application/pdf',
    }).catch(() => null);
    setPrinting(false);
    if (result) tellDownload(result, words);
    else AppAlert.show('Download failed', 'Download failed to pdf!');
  }

  return { isPrinting, print };
}
