import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

export type PedigreeImport = ReturnType<typeof usePedigreeImport>;

type Options = { navigation: AppNavigation; subject: PedigreeSubject; pedigree: Pedigree };

/** Not built yet. */
export function usePedigreeImport(_options: Options) {
  return {
    copyData() {},
    importLink() {},
    importImage() {},
    /** The preview's buttons in the toolbar. */
    isSaving: false,
    saveImport() {},
    cancelImport() {},
  };
}
