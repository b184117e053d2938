import { useState } from 'react';

import type { BreederAction } from '#/breeders/status/BreederAction';
import { useBreederErrands } from '#/breeders/list/useBreederErrands';
import { useBreederStatus } from '#/breeders/status/useBreederStatus';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

export type SubjectActions = ReturnType<typeof useSubjectActions>;

type Options = { navigation: AppNavigation; subject: PedigreeSubject; pedigree: Pedigree };

/** What can be done with the breeder whose pedigree is shown. */
export function useSubjectActions({ navigation, subject, pedigree }: Options) {
  const shown = pedigree.tree?.g1?.breeder;
  const breeder = shown ? { ...subject.breederProfile, ...shown } : null;
  const [isMenuOpen, setMenuOpen] = useState(false);

  /** The breeder itself has changed, and with it the profile around a tab. */
  function reload() {
    pedigree.reloadPedigree();
    if (subject.isTab) subject.afterSave?.();
  }

  /** Most changes take the breeder to another list, and the user back to where they came from. */
  function afterAction(action: BreederAction) {
    if (action === 'Died' || action === 'Undo Butcher') return reload();
    subject.afterSave?.();
    navigation.goBack();
  }

  const status = useBreederStatus('pedigree', afterAction);
  const errands = useBreederErrands({
    navigation,
    afterSave: reload,
    changeStatus: status.onSwipeActionPress,
  });

  return {
    openMenu: () => setMenuOpen(true),
    /** Opens the breeder's own form. */
    edit: () => breeder && errands.run({ entry: 'Edit', label: 'Edit' }, breeder),

    /** For `CardMenu`. */
    menu: {
      breeder: isMenuOpen ? breeder : null,
      onChoose: errands.run,
      onClose: () => setMenuOpen(false),
    },
    status,
    breeding: errands.breeding,
    butchering: errands.butchering,
  };
}
