import { type ReactElement, useState } from 'react';

import { BottomSheet } from '#/ui/sheets/BottomSheet';

export type HealthFormHandles = {
  /** Something was entered. */
  onEntry: () => void;
  closeModal: () => void;
};

type HealthFormSheetProps = {
  /** The form; the sheet is closed without one. */
  draw: ((handles: HealthFormHandles) => ReactElement) | null;
  onClose: () => void;
};

/** Holds a form over its list. A tap beside it closes it as long as that throws nothing away. */
export function HealthFormSheet({ draw, onClose }: HealthFormSheetProps) {
  const [hasEntries, setHasEntries] = useState(false);
  function closeModal() {
    setHasEntries(false);
    onClose();
  }
  return (
    <BottomSheet backdropCloses={!hasEntries} height={0.85} visible={draw !== null} onClose={closeModal}>
      {draw?.({ onEntry: () => setHasEntries(true), closeModal })}
    </BottomSheet>
  );
}
