import { pickDocument, type DocumentKind, type PickedFile } from '#/platform/documents';

export type { PickedFile };

/** Lets the user choose a file; null when nothing was chosen. */
export async function pickFile({ kind }: { kind: DocumentKind }): Promise<PickedFile | null> {
  const file = await pickDocument(kind);
  // Some file providers call a saved page plain data.
  return file && /\.html?$/i.test(file.name) ? { ...file, type: 'text/html' } : file;
}
