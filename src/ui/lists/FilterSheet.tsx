import type { ReactNode } from 'react';

import { FormFrame } from '#/ui/forms/FormFrame';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type FilterSheetProps = {
  onReset: () => void;
  onCancel: () => void;
  onApply: () => void;
  applyTitle?: string;
  children: ReactNode;
};

/** The filters of a list, inside a sheet or a screen. The fields change a copy until the user applies them. */
export function FilterSheet({
  onReset,
  onCancel,
  onApply,
  applyTitle = 'Apply',
  children,
}: FilterSheetProps) {
  return (
    <>
      <SheetHeader
        left={{ text: 'Reset', onPress: onReset }}
        right={{ text: 'Cancel', onPress: onCancel }}
        title="Filter By"
      />
      <FormFrame isUnguarded as="sheet" save={{ title: applyTitle, isSaving: false, onPress: onApply }}>
        {children}
      </FormFrame>
    </>
  );
}
