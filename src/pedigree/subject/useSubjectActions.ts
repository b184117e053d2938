import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

export type SubjectActions = ReturnType<typeof useSubjectActions>;

type Options = { navigation: AppNavigation; subject: PedigreeSubject; pedigree: Pedigree };

/** Not built yet. */
export function useSubjectActions(_options: Options) {
  return {
    /** The breeder's menu, from the first card of its pedigree. */
    openMenu() {},
    /** The breeder's own form. */
    edit() {},
  };
}
