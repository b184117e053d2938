import { type ReactElement, useState } from 'react';

import { BottomSheet } from './BottomSheet';
import { useOwnClose } from './useOwnClose';

export type FormSheetHandles = {
  /** Something was entered. */
  onEntry: () => void;
  closeModal: () => void;
};

type FormSheetProps = {
  /** The form; the sheet is closed without one. */
  draw: ((handles: FormSheetHandles) => ReactElement) | null;
  /** A share of the window's height. */
  height?: number;
  onClose: () => void;
};

/** Holds a form over its list. A tap beside it closes it as long as that throws nothing away. */
export function FormSheet({ draw, height = 0.85, onClose }: FormSheetProps) {
  const [hasEntries, setHasEntries] = useState(false);
  const closeModal = useOwnClose(draw !== null, () => {
    setHasEntries(false);
    onClose();
  });
  return (
    <BottomSheet backdropCloses={!hasEntries} height={height} visible={draw !== null} onClose={closeModal}>
      {draw?.({ onEntry: () => setHasEntries(true), closeModal })}
    </BottomSheet>
  );
}
