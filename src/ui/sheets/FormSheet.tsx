import type { ReactElement } from 'react';

import { BottomSheet, type BottomSheetProps } from './BottomSheet';
import { useOwnClose } from './useOwnClose';

type FormSheetProps<Subject> = Pick<
  BottomSheetProps,
  'animation' | 'backCloses' | 'backdropCloses' | 'height' | 'onClose'
> & {
  /** What the form is about; the sheet is closed without it. */
  open: Subject | null | false;
  draw: (subject: Subject, closeModal: () => void) => ReactElement;
};

/** Holds a form over the screen that offers it. */
export function FormSheet<Subject>({ open, draw, height = 0.9, onClose, ...look }: FormSheetProps<Subject>) {
  const isOpen = open !== null && open !== false;
  const closeModal = useOwnClose(isOpen, onClose);
  return (
    <BottomSheet {...look} height={height} visible={isOpen} onClose={closeModal}>
      {isOpen && draw(open, closeModal)}
    </BottomSheet>
  );
}
