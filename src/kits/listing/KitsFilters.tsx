import { useState } from 'react';

import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { ParentField } from '#/breeding/pickers/ParentField';
import { SexField } from '#/kits/SexField';
import { PickerButton } from '#/ui/buttons/PickerButton';
import { ChoiceDialog } from '#/ui/dialogs/ChoiceDialog';
import { AppTextInput } from '#/ui/fields/AppTextInput';
import { FilterSheet } from '#/ui/lists/FilterSheet';
import { kitStatuses, type KitFilter } from './KitQuestion';

type KitsFiltersProps = {
  filterOptions: KitFilter;
  onSubmit: (filter: KitFilter) => void;
  resetModal: () => void;
  closeModal: () => void;
};

/** What a sheet holds to narrow the list of kits. The list keeps its filter until this one is applied. */
export function KitsFilters({ filterOptions, onSubmit, resetModal, closeModal }: KitsFiltersProps) {
  const [filter, setFilter] = useState(filterOptions);
  const [isChoosing, setChoosing] = useState(false);
  const isButcheringAllowed = useButcheringAllowed();
  const change = (members: Partial<KitFilter>) => setFilter((before) => ({ ...before, ...members }));

  function apply() {
    onSubmit(filter);
    closeModal();
  }

  function reset() {
    resetModal();
    closeModal();
  }

  return (
    <FilterSheet onApply={apply} onCancel={closeModal} onReset={reset}>
      <AppTextInput
        label="Litter Id"
        value={filter.litterId}
        onChangeText={(litterId) => change({ litterId })}
      />
      <PickerButton title="Status" value={filter.status} onPress={() => setChoosing(true)} />
      <ParentField parent={filter.buck} sex="buck" onChoose={(buck) => change({ buck })} />
      <ParentField parent={filter.doe} sex="doe" onChoose={(doe) => change({ doe })} />
      <SexField sex={filter.sex} onChange={(sex) => change({ sex })} />
      <ChoiceDialog
        isChosen={(status) => status === filter.status}
        label={(status) => status}
        rows={kitStatuses.filter((status) => isButcheringAllowed || status !== 'Butchered')}
        title="Select Status"
        visible={isChoosing}
        onClose={() => setChoosing(false)}
        onPick={(status) => {
          change({ status });
          setChoosing(false);
        }}
      />
    </FilterSheet>
  );
}
