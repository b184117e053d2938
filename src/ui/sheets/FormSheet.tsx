import { type ReactElement, useState } from 'react';

import { BottomSheet } from './BottomSheet';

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
  function closeModal() {
    setHasEntries(false);
    onClose();
  }
  return (
    <BottomSheet backdropCloses={!hasEntries} height={height} visible={draw !== null} onClose={closeModal}>
      {draw?.({ onEntry: () => setHasEntries(true), closeModal })}
    </BottomSheet>
  );
}
