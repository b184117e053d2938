import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';

export type PedigreeSharing = ReturnType<typeof usePedigreeSharing>;

/** Not built yet. */
export function usePedigreeSharing(_subject: PedigreeSubject) {
  return {
    isDownloading: false,
    download() {},
    /** Opens the dialog that asks for the address. */
    openEmail() {},
    publicLink() {},
  };
}
