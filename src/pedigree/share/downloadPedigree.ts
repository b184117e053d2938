import { AppAlert, AppCustomAlert } from '#/core/alerts';
import { type DownloadResult, fetchFile, keepFile } from '#/core/downloadFile';
import { NetworkStatus } from '#/core/requests/NetworkStatus';
import { path } from '#/core/requests/path';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import { apiBaseUri } from '#/platform/buildSettings';
import { reportMessage } from '#/platform/crashReports';
import { isAndroid } from '#/platform/device';
import { askStoragePermission, type LocalFile } from '#/platform/files';
import { ErrorMessages } from '#/ui/tables/messages';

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
  if (permission !== 'granted') return tell(permission, subject);
  if ((await NetworkStatus.isConnected()) === false) {
    return AppAlert.show('Failed', 'Please check your Internet connection and try again.');
  }
  const file = await fetchPdf(subject);
  afterFetch();
  tell(file ? await keepFile(file) : 'failed', subject);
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

function tell(result: DownloadResult, { isTab }: Subject) {
  switch (result) {
    case 'done': {
      const isShared = !isAndroid && !isTab;
      return AppAlert.show(
        'Download Successfully',
        isShared ? 'PDF shared successfully.' : 'PDF download successfully.',
      );
    }
    case 'denied':
      return AppAlert.show('Permission denied', 'Storage access permission is required to download.');
    case 'never_ask_again': {
      const { title, message, info } = ErrorMessages.StoragePrmission;
      return AppCustomAlert.show(title, `${message}\n\n${info}`);
    }
    case 'not_shared':
      return AppAlert.show('PDF Share Failed', 'Failed to shared PDF.');
    case 'failed':
      return AppAlert.show(
        'Failed',
        isTab
          ? 'Failed to download pdf. check your internet connection or try again later.'
          : 'Failed to view the pdf.',
      );
  }
}
