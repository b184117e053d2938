import { getDocumentAsync } from 'expo-document-picker';

import { isBrowser } from './device';

export type PickedFile = { uri: string; type: string; name: string; size: number };
export type DocumentKind = 'any' | 'csv';

// Systems disagree on what a CSV file is; browsers also go by the name's ending.
const csvTypes = ['text/csv', 'text/comma-separated-values', 'application/vnd.ms-excel'];
const types: Record<DocumentKind, string[]> = {
  any: ['*/*'],
  csv: isBrowser ? [...csvTypes, '.csv'] : csvTypes,
};

/** Lets the user choose one file; null when nothing was chosen. */
export async function pickDocument(kind: DocumentKind): Promise<PickedFile | null> {
  const { assets } = await getDocumentAsync({ type: types[kind] });
  const file = assets?.[0];
  if (!file) return null;
  return { uri: file.uri, type: file.mimeType ?? '', name: file.name, size: file.size ?? 0 };
}
