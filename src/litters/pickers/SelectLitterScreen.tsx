import type { Litter } from '#/api/litters/Litter';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

/** A litter as its chooser lists it. */
type LitterChoice = Litter & { searchName: string; isSelected?: boolean };

type SelectLitterScreenProps = {
  litters: readonly LitterChoice[];
  onSelect: (litter: Litter) => void;
  closeModal: () => void;
  isLoading?: boolean;
};

/** What a sheet holds to choose one of its caller's litters. */
export function SelectLitterScreen({ litters, onSelect, closeModal, isLoading }: SelectLitterScreenProps) {
  return (
    <PickerPanel
      emptyInfo
      as="sheet"
      header={<SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Select Litter" />}
      isChosen={({ isSelected }) => isSelected === true}
      isLoading={isLoading}
      label={({ searchName }) => searchName}
      rows={litters}
      onPick={(litter) => {
        onSelect(litter);
        closeModal();
      }}
    />
  );
}
