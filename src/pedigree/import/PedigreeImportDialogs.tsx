import type { PedigreeImport } from './usePedigreeImport';

/** Not built yet. */
export function PedigreeImportDialogs(_props: { imports: PedigreeImport }) {
  return null;
}
