import { useEffect, useState } from 'react';

import type { Id } from '#/api/records';
import { AppAlert, AppCustomAlert } from '#/core/alerts';
import { type DownloadResult, fetchFile, keepFile } from '#/core/downloadFile';
import { path } from '#/core/requests/path';
import { apiBaseUri } from '#/platform/buildSettings';
import { askStoragePermission, type LocalFile, shareFile } from '#/platform/files';
import { ErrorMessages } from '#/ui/tables/messages';

const address = (id: Id, isKit: boolean) =>
  apiBaseUri + path`admin/breeders/${id}/birth-certificate-pdf` + (isKit ? '?type=kit' : '');

/** The month counts from 0 and stands there twice, as in the files that users already have. */
export function certificateName(now: Date): string {
  const month = now.getMonth();
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()];
  return `BirthCertificate${[now.getFullYear(), month, month, now.getDate(), ...time].join('_')}.pdf`;
}

/** The birth certificate that the server draws of a breeder or a kit. */
export function useCertificate(id: Id, isKit: boolean) {
  const [file, setFile] = useState<LocalFile | null>(null);
  const [isLoading, setLoading] = useState(true);
  const [isSaving, setSaving] = useState(false);
  const [attempt, setAttempt] = useState(1);

  useEffect(() => {
    let isShown = true;
    const name = certificateName(new Date());
    fetchFile({ address: address(id, isKit), name, mime: 'application/pdf' })
      .then((fetched) => isShown && setFile(fetched))
      .catch(() => isShown && AppAlert.show('Failed', 'Failed to view the pdf.'))
      .finally(() => isShown && setLoading(false));
    return () => void (isShown = false);
  }, [id, isKit, attempt]);

  return {
    file,
    isLoading,
    isSaving,
    reload() {
      setLoading(true);
      setAttempt(attempt + 1);
    },
    /** Leaves it to another app to show the certificate. */
    open: () => void (file && shareFile(file).catch(() => tell('not_shared'))),
    async download() {
      if (!file) return;
      setSaving(true);
      const permission = await askStoragePermission(11);
      tell(permission === 'granted' ? await keepFile(file) : permission);
      setSaving(false);
    },
  };
}

function tell(result: DownloadResult) {
  switch (result) {
    case 'done':
      return AppAlert.show('Download successfully', 'Birth certificate download successfully!');
    case 'denied':
      return AppAlert.show('Permission denied', 'Storage access permission is required to download.');
    case 'never_ask_again': {
      const { title, message, info } = ErrorMessages.StoragePrmission;
      return AppCustomAlert.show(title, `${message}\n\n${info}`);
    }
    case 'not_shared':
      return AppAlert.show('PDF Share Failed', 'Failed to shared PDF.');
    case 'failed':
      return AppAlert.show('Failed', 'Failed to download.');
  }
}
