import type { Breeder } from '#/api/breeders/Breeder';
import { noBreeder } from '#/api/breeders/breederChoices';
import type { Id } from '#/api/records';
import { BreederPickerPanel } from '#/breeders/pickers/BreederPickerPanel';

type PedigreeBreederPickerProps = {
  isDoe: boolean;
  selectedId?: Id | null;
  /** Gets no members at all for "None". */
  onSelect: (breeder: Partial<Breeder>) => void;
  onCloseModel: () => void;
};

/** The breeders of the rabbitry that an ancestor can be. */
export function PedigreeBreederPicker({ onSelect, onCloseModel, ...list }: PedigreeBreederPickerProps) {
  return (
    <BreederPickerPanel
      {...list}
      as="sheet"
      onPick={(breeder) => {
        onSelect(breeder.id === noBreeder.id ? {} : breeder);
        onCloseModel();
      }}
    />
  );
}
