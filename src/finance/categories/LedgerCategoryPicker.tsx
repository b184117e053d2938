import type { ReactElement } from 'react';

import type { LedgerCategoryChoice } from '#/api/finance/LedgerCategory';
import { PickerPanel } from '#/ui/pickers/PickerPanel';

type LedgerCategoryPickerProps = {
  as: 'screen' | 'sheet';
  header: ReactElement;
  categories: readonly LedgerCategoryChoice[];
  selectedId: number | null;
  onSelect: (category: LedgerCategoryChoice) => void;
};

/** Lets the user choose one of the ledger's categories. The owner closes it. */
export function LedgerCategoryPicker({
  categories,
  selectedId,
  onSelect,
  ...panel
}: LedgerCategoryPickerProps) {
  return (
    <PickerPanel
      {...panel}
      isChosen={({ id }) => id === selectedId}
      label={({ name }) => name}
      mark={panel.as === 'screen' ? 'check' : 'circle'}
      rows={categories}
      search={false}
      onPick={onSelect}
    />
  );
}
