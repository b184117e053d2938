import type { BreederList } from '#/api/breeders/Breeder';
import { breederChoices, type BreederChoice, noBreeder } from '#/api/breeders/breederChoices';
import { breederListSource } from '#/api/breeders/breederListSource';
import type { Id, Sex } from '#/api/records';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { PickerPanel, type PickerPanelProps } from '#/ui/pickers/PickerPanel';

/** A buck or a doe, or the row that takes the choice back. */
export type BreederPick = BreederChoice | typeof noBreeder;

type BreederPickerPanelProps = Pick<PickerPanelProps<BreederPick>, 'as' | 'header' | 'onPick'> & {
  isDoe: boolean;
  selectedId?: Id | null;
};

const sourceOf = (sex: Sex): ListSource<undefined, BreederPick, BreederList> => ({
  ...breederListSource,
  toRows: (list) => [noBreeder, ...breederChoices(list, { sex, order: 'code' })],
});
const sources = { buck: sourceOf('buck'), doe: sourceOf('doe') };

/** All bucks or all does by name, whatever became of them, after a row for none. */
export function BreederPickerPanel({ isDoe, selectedId, ...panel }: BreederPickerPanelProps) {
  const list = useCachedList(sources[isDoe ? 'doe' : 'buck']);
  return (
    <PickerPanel
      {...list}
      {...panel}
      emptyInfo={false}
      isChosen={({ id }) => String(id) === String(selectedId)}
      label={({ name }) => name}
    />
  );
}
