import { AppAlert } from '#/core/alerts';
import { fetchFile, keepFile } from '#/core/downloadFile';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { path } from '#/core/requests/path';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import { apiBaseUri } from '#/platform/buildSettings';
import { reportMessage } from '#/platform/crashReports';
import { isAndroid } from '#/platform/device';
import { askStoragePermission, type LocalFile } from '#/platform/files';
import { type DownloadWords, tellDownload } from '#/ui/dialogs/tellDownload';

type Subject = Pick<PedigreeSubject, 'id' | 'isKit' | 'isTab'>;

/** Such as "Pedigree_03_03_2025_02_05_09.pdf", by the 12-hour clock. */
export function pedigreeFileName(now: Date): string {
  const day = [now.getDate(), now.getMonth() + 1, now.getFullYear()];
  const time = [now.getHours() % 12 || 12, now.getMinutes(), now.getSeconds()];
  return `Pedigree_${[...day, ...time].map((part) => String(part).padStart(2, '0')).join('_')}.pdf`;
}

/** Brings the pedigree's PDF to the user, and says what became of it. */
export async function downloadPedigree(subject: Subject, afterFetch: () => void): Promise<void> {
  const permission = await askStoragePermission(13);
  if (permission !== 'granted') return tellDownload(permission, wordsFor(subject));
  if ((await NetworkStatus.isConnected()) === false) {
    return AppAlert.show('Failed', 'Please check your Internet connection and try again.');
  }
  const file = await fetchPdf(subject);
  afterFetch();
  tellDownload(file ? await keepFile(file) : 'failed', wordsFor(subject));
}

async function fetchPdf({ id, isKit, isTab }: Subject): Promise<LocalFile | null> {
  const address = apiBaseUri + (isKit ? path`admin/kits/${id}/pdf` : path`admin/breeders/${id}/pdf`);
  try {
    return await fetchFile({ address, name: pedigreeFileName(new Date()), mime: 'application/pdf' });
  } catch (error) {
    reportMessage(`Pedigree ${isTab ? 'tab ' : ''}Download failed ${String(error)}`);
    return null;
  }
}

const wordsFor = ({ isTab }: Subject): DownloadWords => ({
  done: [
    'Download Successfully',
    isAndroid || isTab ? 'PDF download successfully.' : 'PDF shared successfully.',
  ],
  notShared: 'Failed to shared PDF.',
  failed: isTab
    ? 'Failed to download pdf. check your internet connection or try again later.'
    : 'Failed to view the pdf.',
});
