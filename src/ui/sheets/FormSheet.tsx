import type { ReactElement } from 'react';

import { BottomSheet } from './BottomSheet';
import { useOwnClose } from './useOwnClose';

export type FormSheetHandles = { closeModal: () => void };

type FormSheetProps = {
  /** The form; the sheet is closed without one. */
  draw: ((handles: FormSheetHandles) => ReactElement) | null;
  /** A share of the window's height. */
  height?: number;
  onClose: () => void;
};

/** Holds a form over its list. */
export function FormSheet({ draw, height = 0.85, onClose }: FormSheetProps) {
  const closeModal = useOwnClose(draw !== null, onClose);
  return (
    <BottomSheet height={height} visible={draw !== null} onClose={closeModal}>
      {draw?.({ closeModal })}
    </BottomSheet>
  );
}
