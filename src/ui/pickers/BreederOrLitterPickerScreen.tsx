import type { Breeder, BreederList } from '#/api/breeders/Breeder';
import { breederChoices } from '#/api/breeders/breederChoices';
import { breederListSource } from '#/api/breeders/breederListSource';
import { BreederService } from '#/api/breeders/BreederService';
import type { Litter } from '#/api/litters/Litter';
import { litterLabel } from '#/api/litters/litterLabel';
import { litterListSource } from '#/api/litters/litterListSource';
import { LitterService } from '#/api/litters/LitterService';
import { getBreedersList, setBreedersList } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { SortBy } from '#/core/helpers/SortBy';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { askIfOnline } from '#/core/requests/askIfOnline';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { PickerPanel, type PickerRows } from './PickerPanel';

type Labelled<Row> = Row & { searchName: string };

type PickerProps<Row> = {
  selectedId?: Id | null;
  onSelect: (row: Labelled<Row>) => void;
  closeModal: () => void;
};

type BreederOrLitterPickerProps =
  | ({ categoryType: 'Breeders'; isAilment?: boolean } & PickerProps<Breeder>)
  | ({ categoryType: 'Litter' | 'Litters' } & PickerProps<Litter>);

const breeders: ListSource<boolean, Labelled<Breeder>, BreederList> = {
  read: getBreedersList,
  ask: (isAilment) => askIfOnline(() => BreederService.getBreederList(isAilment)),
  recordOf: breederListSource.recordOf,
  write: setBreedersList,
  toRows: (list) => breederChoices(list, { without: ['archived', 'sold_at'] }),
};

const litters: ListSource<undefined, Labelled<Litter>, Litter[]> = {
  ...litterListSource,
  ask: () => askIfOnline(() => LitterService.getLittersList()),
  toRows: (list) =>
    list.map((litter) => ({ ...litter, searchName: litterLabel(litter) })).sort(SortBy('searchName')),
};

/** The content of a sheet that asks for the breeder or litter that a record is about. */
export function BreederOrLitterPickerScreen(props: BreederOrLitterPickerProps) {
  return props.categoryType === 'Breeders' ? <BreederPicker {...props} /> : <LitterPicker {...props} />;
}

function BreederPicker({ isAilment = false, ...picker }: PickerProps<Breeder> & { isAilment?: boolean }) {
  return <Picker {...picker} {...useCachedList(breeders, isAilment)} title="Breeders" />;
}

function LitterPicker({ categoryType, ...picker }: PickerProps<Litter> & { categoryType: string }) {
  return <Picker {...picker} {...useCachedList(litters)} title={categoryType} />;
}

type ListProps<Row> = PickerProps<Row> & PickerRows<Labelled<Row>> & { title: string };

function Picker<Row extends { id: Id }>({
  title,
  selectedId,
  onSelect,
  closeModal,
  ...list
}: ListProps<Row>) {
  return (
    <PickerPanel
      {...list}
      as="sheet"
      empty={`${title} Not found`}
      header={<SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title={title} />}
      isChosen={({ id }) => String(id) === String(selectedId)}
      label={({ searchName }) => searchName}
      onPick={(row) => {
        onSelect(row);
        closeModal();
      }}
    />
  );
}
