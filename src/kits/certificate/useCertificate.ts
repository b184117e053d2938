import { useEffect, useRef, useState } from 'react';

import type { Id } from '#/api/records';
import { AppAlert } from '#/core/alerts';
import { fetchFile, keepFile } from '#/core/downloadFile';
import { useOnScreenFocus } from '#/core/hooks/useOnScreenFocus';
import { path } from '#/core/requests/path';
import { serverChanges } from '#/core/requests/serverChanges';
import { apiBaseUri } from '#/platform/buildSettings';
import { askStoragePermission, type LocalFile, shareFile } from '#/platform/files';
import { type DownloadWords, tellDownload } from '#/ui/dialogs/tellDownload';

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
  const changesKnown = useRef(0);

  useEffect(() => {
    let isShown = true;
    changesKnown.current = serverChanges();
    const name = certificateName(new Date());
    fetchFile({ address: address(id, isKit), name, mime: 'application/pdf' })
      .then((fetched) => isShown && setFile(fetched))
      .catch(() => isShown && AppAlert.show('Failed', 'Failed to view the pdf.'))
      .finally(() => isShown && setLoading(false));
    return () => void (isShown = false);
  }, [id, isKit, attempt]);

  function reload() {
    setLoading(true);
    setAttempt(attempt + 1);
  }
  // Who has found a mistake on it comes back from the rabbit's form.
  useOnScreenFocus(() => changesKnown.current !== serverChanges() && reload());

  return {
    file,
    isLoading,
    isSaving,
    reload,
    /** Leaves it to another app to show the certificate. */
    open: () => void (file && shareFile(file).catch(() => tellDownload('not_shared', words))),
    async download() {
      if (!file) return;
      setSaving(true);
      const permission = await askStoragePermission(11);
      tellDownload(permission === 'granted' ? await keepFile(file) : permission, words);
      setSaving(false);
    },
  };
}

const words: DownloadWords = {
  done: ['Download successfully', 'Birth certificate download successfully!'],
  notShared: 'Failed to shared PDF.',
  failed: 'Failed to download.',
};
