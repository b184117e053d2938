import type { PedigreeImport } from '#/pedigree/import/usePedigreeImport';
import type { PedigreeSharing } from '#/pedigree/share/usePedigreeSharing';
import { isInHerd } from '#/pedigree/tree/isInHerd';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';

type Options = {
  subject: PedigreeSubject;
  pedigree: Pedigree;
  sharing: PedigreeSharing;
  imports: PedigreeImport;
};

/** What the menu above the tree offers. */
export function moreActions({ subject: { isKit, token }, pedigree, sharing, imports }: Options) {
  const { isOfAncestor, tree } = pedigree;
  // The server makes the PDF and the public page of the subject only, and fills no other tree from an import.
  const isOfSubject = !isOfAncestor;
  const canCopy = isKit ? isOfSubject : isInHerd(tree?.g1?.breeder);
  const canImport = canCopy && isOfSubject;
  return [
    { icon: 'file-pdf', label: 'Generate PDF', onPress: sharing.download, isOffered: isOfSubject },
    { icon: 'envelope', label: 'Email PDF', onPress: sharing.openEmail, isOffered: isOfSubject && !isKit },
    {
      icon: 'external-link-alt',
      label: 'Public Link',
      onPress: sharing.publicLink,
      isOffered: isOfSubject && !!token,
    },
    { icon: 'copy', label: 'Copy Data from another Rabbit', onPress: imports.copyData, isOffered: canCopy },
    { icon: 'link', label: 'Import From Link', onPress: imports.importLink, isOffered: canImport },
    { icon: 'image', label: 'Import From Image', onPress: imports.importImage, isOffered: canImport },
  ].filter(({ isOffered }) => isOffered);
}
