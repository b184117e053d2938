import { useState } from 'react';

import { BreederService } from '#/api/breeders/BreederService';
import type { Id, Outcome } from '#/api/records';
import { useSave } from '#/core/hooks/useSave';
import { alertRefusal } from '#/core/requests/refusal';
import type { PedigreeSubject } from '#/pedigree/tree/PedigreeSubject';
import type { Pedigree } from '#/pedigree/tree/usePedigree';

/** The rabbit whose ancestors are copied. */
export type CopySource = { id: Id; name: string };

export const PedigreeCopyLine = [
  { id: 0, name: 'Both' },
  { id: 1, name: 'Father' },
  { id: 2, name: 'Mother' },
] as const;
type Line = (typeof PedigreeCopyLine)[number];

/** Copies the ancestors of another rabbit over those of the subject. */
export function usePedigreeCopy({ subject, pedigree }: { subject: PedigreeSubject; pedigree: Pedigree }) {
  const { id, isKit, title = '' } = subject;
  const first = pedigree.tree?.g1;
  const [isOpen, setOpen] = useState(false);
  const [source, setSource] = useState<CopySource | null>(null);
  const [line, setLine] = useState<Line | null>(null);
  const [isChecked, setChecked] = useState(false);

  const { save, isSaving } = useSave<{ from: Id; line: string }, Outcome>({
    request: (choice) =>
      BreederService.copyPedigrees({
        ...choice,
        to: isKit ? id : (first?.id ?? id),
        type: isKit ? 'kit' : 'breeder',
      }),
    isAccepted: (answer) => !answer?.message,
    onRefused(answer) {
      alertRefusal(answer);
      pedigree.reloadPedigree();
    },
    after: pedigree.reloadPedigree,
  });

  return {
    isOpen,
    open: () => setOpen(true),
    close: () => setOpen(false),
    isKit,
    subjectId: id,
    /** The animal of the first card, which may be an ancestor. */
    title: pedigree.isOfAncestor ? (first?.name ?? '') : title,
    source,
    setSource,
    line,
    setLine,
    /** The choices are missed only once the user wants to go on. */
    sourceError: isChecked && !source ? 'From is required.' : undefined,
    lineError: isChecked && !line ? 'Line is required' : undefined,
    isSaving,
    async importData() {
      setChecked(true);
      if (!source || !line) return;
      await save({ from: source.id, line: line.name.toLowerCase() });
      setOpen(false);
    },
  };
}

export type PedigreeCopy = ReturnType<typeof usePedigreeCopy>;
