/*
 * Lays litters out as a single-choice list under a header with a Cancel button. The names and the
 * chosen mark come ready-made with the rows, so nothing is looked up here.
 */
import type { Litter } from '#/api/litters/Litter';
import { PickerPanel, type PickerRows } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

/** A litter as its chooser lists it. */
type LitterChoice = Litter & { searchName: string; isSelected?: boolean };

type SelectLitterScreenProps = Omit<PickerRows<LitterChoice>, 'rows'> & {
  litters: readonly LitterChoice[];
  onSelect: (litter: Litter) => void;
  closeModal: () => void;
};

/** What a sheet holds to choose one of its caller's litters. */
export function SelectLitterScreen({ litters, onSelect, closeModal, ...list }: SelectLitterScreenProps) {
  return (
    <PickerPanel
      {...list}
      emptyInfo
      as="sheet"
      header={<SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Select Litter" />}
      isChosen={({ isSelected }) => isSelected === true}
      label={({ searchName }) => searchName}
      rows={litters}
      onPick={(litter) => {
        // The pick is reported before the sheet closes. The object handed over still carries
        // `searchName` and `isSelected`.
        onSelect(litter);
        closeModal();
      }}
    />
  );
}
