import { useState } from 'react';

import type { PedigreeEntry } from '#/api/pedigrees/PedigreeTree';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { isInHerd } from '#/pedigree/tree/isInHerd';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type Options = { navigation: AppNavigation; subject: PedigreeSubject; pedigree: Pedigree };

/** Which entry of the tree has its menu or its form open, and where its link leads. */
export function usePedigreeEntries({ navigation, subject, pedigree }: Options) {
  const [menuOf, setMenuOf] = useState<PedigreeEntry | null>(null);
  const [edited, setEdited] = useState<PedigreeEntry | null>(null);
  const typed = useUnsavedChanges();

  /** The pedigree of a breeder that has left the herd stays as it is. */
  const canEdit = !pedigree.isPreview && (subject.isKit || isInHerd(pedigree.tree?.g1?.breeder));

  /** Opens the entry's form. */
  function viewPedigree(entry: PedigreeEntry) {
    if (canEdit) setEdited(entry);
  }

  return {
    viewPedigree,
    openMenu: setMenuOf,
    menu: {
      visible: menuOf !== null,
      subject: menuOf?.name,
      rows: [
        {
          icon: 'pencil-alt',
          label: 'Edit',
          onPress: () => menuOf && viewPedigree(menuOf),
          hidden: !canEdit,
        },
        {
          icon: 'sitemap',
          label: 'View Pedigree',
          // A half-written note goes with the tree that holds it.
          onPress: () => menuOf && typed.leave(() => pedigree.viewAncestor(menuOf)),
        },
      ],
      onClose: () => setMenuOf(null),
    },
    edited,
    closeEditor(linked?: PedigreeEntry) {
      setEdited(null);
      if (linked?.rabbit_breeders_id) {
        navigation.navigate('BreederProfile', {
          id: linked.rabbit_breeders_id,
          breederName: linked.name ?? '',
        });
      } else if (linked?.kit?.litter_id) {
        navigation.navigate('LitterProfile', { litterId: linked.kit.litter_id });
      }
    },
  };
}
