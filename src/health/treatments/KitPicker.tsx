import type { Kit } from '#/api/kits/Kit';
import { LitterService } from '#/api/litters/LitterService';
import type { Id } from '#/api/records';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type KitPickerProps = {
  litterId: Id;
  selectedId?: Id;
  onSelect: (kit: Kit) => void;
  closeModal: () => void;
};

const kitsOfLitter: RecordSource<Id, Kit[]> = {
  ask: (litterId) => LitterService.getKits(litterId, true),
};

/** What a sheet holds to choose one of a litter's kits. */
export function KitPicker({ litterId, selectedId, onSelect, closeModal }: KitPickerProps) {
  const { record, ...list } = useCachedRecord(kitsOfLitter, litterId);
  return (
    <PickerPanel
      {...list}
      as="sheet"
      header={<SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Kit Selection" />}
      isChosen={({ id }) => id === selectedId}
      label={({ given_id }) => given_id ?? ''}
      rows={record ?? []}
      onPick={(kit) => {
        onSelect(kit);
        closeModal();
      }}
    />
  );
}
