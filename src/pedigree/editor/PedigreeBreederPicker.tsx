import type { Breeder } from '#/api/breeders/Breeder';
import type { Id } from '#/api/records';
import { BreederPickerPanel } from '#/breeders/pickers/BreederPickerPanel';

type PedigreeBreederPickerProps = {
  isDoe: boolean;
  selectedId?: Id | null;
  /** Gets null for "None". */
  onSelect: (breeder: Breeder | null) => void;
  onCloseModel: () => void;
};

/** The breeders of the rabbitry that an ancestor can be. */
export function PedigreeBreederPicker({ onSelect, onCloseModel, ...list }: PedigreeBreederPickerProps) {
  return (
    <BreederPickerPanel
      {...list}
      as="sheet"
      onPick={(breeder) => {
        onSelect('sex' in breeder ? breeder : null);
        onCloseModel();
      }}
    />
  );
}
