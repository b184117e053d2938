import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { ImportedBreederRow } from '#/api/breeders/ImportedBreederRow';
import { AppAlert } from '#/core/alerts';
import { pickFile, type PickedFile } from '#/core/pickFile';
import { alertRefusal, isRefused } from '#/core/requests/refusal';

/** "evans" is a pedigree page, "csv" a spreadsheet. */
export type ImportKind = 'evans' | 'csv';

/** Has the server read a file with breeders, and hands on what it found. */
export function useBreederImport(onRead: (rows: ImportedBreederRow[]) => void) {
  const [names, setNames] = useState<Record<ImportKind, string>>({ evans: '', csv: '' });
  const [isImporting, setImporting] = useState(false);

  async function read({ uri, type, name }: PickedFile) {
    const answer = await BreederService.importBreeder({ import: { uri, type, name } });
    if (isRefused(answer)) return alertRefusal(answer);
    const { breeders = [], message } = answer.data ?? {};
    if (breeders.length) onRead(breeders);
    else AppAlert.show('Request Error', message || 'No breeders found in this file');
  }

  async function importFile(kind: ImportKind) {
    if (isImporting) return;
    // A picker that fails is no more than one that was closed.
    const file = await pickFile({ kind: kind === 'csv' ? 'csv' : 'any' }).catch(() => null);
    if (!file) return;
    if (kind === 'evans' && file.type !== 'text/html') {
      return AppAlert.show('Request Error', 'Please Select (.htm) file', 'long');
    }
    setNames({ ...names, [kind]: file.name });
    setImporting(true);
    // The client has told the user of a failed request.
    await read(file).catch(() => {});
    setImporting(false);
  }

  return { names, isImporting, importFile };
}
