import { BreederService } from '#/api/breeders/BreederService';
import { getKitList, setKitList } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { useParentPicker } from '#/breeders/pickers/useParentPicker';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import type { CopySource } from './usePedigreeCopy';

type CopySourcePickerProps = {
  /** Nobody is copied to itself. */
  subjectId: Id;
  selectedId?: Id;
  onPick: (source: CopySource) => void;
};

/** The does whose ancestors can be copied to a breeder. */
export function DoePicker({ subjectId, selectedId, onPick }: CopySourcePickerProps) {
  const { list } = useParentPicker({
    parentType: 'Mother',
    breederId: subjectId,
    onChoose: onPick,
  });
  return (
    <PickerPanel
      {...list}
      as="sheet"
      isChosen={({ id }) => id === selectedId}
      label={({ searchName }) => searchName}
      onPick={({ id, searchName }) => onPick({ id, name: searchName })}
    />
  );
}

type KitOption = { id: Id; title: string };

const kitSource: ListSource<Id, CopySource, KitOption[], { options?: KitOption[] }> = {
  read: getKitList,
  ask: (kitId) => BreederService.getPedigreeOptions(kitId, false),
  recordOf: ({ options }) => options,
  write: setKitList,
  toRows: (options) => options.map(({ id, title }) => ({ id, name: title })),
};

/** The kits whose ancestors can be copied to another kit. */
export function KitPicker({ subjectId, selectedId, onPick }: CopySourcePickerProps) {
  const list = useCachedList(kitSource, subjectId);
  return (
    <PickerPanel
      {...list}
      as="sheet"
      isChosen={({ id }) => id === selectedId}
      label={({ name }) => name}
      onPick={onPick}
    />
  );
}
