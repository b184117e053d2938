/*
 * Downloads a pedigree's PDF, hands it to the user and tells the outcome in words chosen for a
 * screen or a tab. `canStart` settles permission and connection first, then the file is fetched,
 * `afterFetch` is called, and the result of `keepFile` picks the final message. `afterFetch` is
 * skipped when the download cannot start or the fetch fails, so a caller that shows progress must
 * also end it when the promise settles.
 */
import { AppAlert } from '#/core/alerts';
import { fetchFile, keepFile } from '#/core/downloadFile';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { path } from '#/core/requests/path';
import { TokenStorage } from '#/core/storage/TokenStorage';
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
  // The remainder is 0 at midnight and at noon, which `|| 12` turns into 12; 14 becomes 2.
  const time = [now.getHours() % 12 || 12, now.getMinutes(), now.getSeconds()];
  // Padding leaves the four-digit year alone: 3, 3, 2025, 2, 5, 9 become 03_03_2025_02_05_09.
  return `Pedigree_${[...day, ...time].map((part) => String(part).padStart(2, '0')).join('_')}.pdf`;
}

/** Brings the pedigree's PDF to the user, and says what became of it. */
export async function downloadPedigree(subject: Subject, afterFetch: () => void): Promise<void> {
  const { id, isKit, isTab } = subject;
  // A kit and a breeder can have the same id, so the kind of subject picks the address.
  const address = apiBaseUri + (isKit ? path`admin/kits/${id}/pdf` : path`admin/breeders/${id}/pdf`);
  const { words, reports } = isTab ? ofTab : ofScreen;
  try {
    // On false the user has already been told why, so nothing is added here.
    if (!(await canStart(words))) return;
  } catch {
    reportMessage(`${reports.notStarted} ${address}`);
    return AppAlert.show('Download failed', 'File was unable to download.');
  }
  let file: LocalFile;
  try {
    file = await fetchFile({ address, name: pedigreeFileName(new Date()), mime: 'application/pdf' });
  } catch (error) {
    reportMessage(`${reports.failed} ${String(error)}`);
    return tellDownload('failed', words);
  }
  reportMessage(`${reports.done} ${file.uri}`);
  // Comes before `keepFile`, which may wait for the user, so that the caller can stop showing
  // progress.
  afterFetch();
  tellDownload(await keepFile(file), words);
}

async function canStart(words: DownloadWords): Promise<boolean> {
  const permission = await askStoragePermission(13);
  // Any other outcome is passed on as it is, since `tellDownload` takes it as the thing to tell.
  if (permission !== 'granted') {
    tellDownload(permission, words);
    return false;
  }
  // Only a definite false stops the download; null, for an unknown state, lets it try.
  if ((await NetworkStatus.isConnected()) === false) {
    AppAlert.show('Failed', 'Please check your Internet connection and try again.');
    return false;
  }
  // The server may know the user all the same.
  if (!(await TokenStorage.getAccessToken())) reportMessage('PDF Download token expired: ');
  return true;
}

/**
 * `words` are shown to the user, while `reports` go to the crash reports.
 */
type Texts = { words: DownloadWords; reports: Record<'notStarted' | 'failed' | 'done', string> };

const ofScreen: Texts = {
  words: {
    done: ['Download Successfully', isAndroid ? 'PDF download successfully.' : 'PDF shared successfully.'],
    notShared: 'Failed to shared PDF.',
    failed: 'Failed to view the pdf.',
  },
  reports: {
    notStarted: 'PDF pedigree Download failed curracpted',
    failed: 'Pedigree Download failed',
    done: 'Pedigree download success',
  },
};

const ofTab: Texts = {
  words: {
    done: ['Download Successfully', 'PDF download successfully.'],
    notShared: 'Failed to shared PDF.',
    failed: 'Failed to download pdf. check your internet connection or try again later.',
  },
  reports: {
    notStarted: 'PDF pedigree for tab Download failed',
    failed: 'Pedigree tab Download failed',
    done: 'Pedigree tab success',
  },
};
