import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { useCachedList } from '#/core/hooks/useCachedList';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';
import { planSource } from './planSource';

type BreederPlanPickerModalProps = {
  onSelect: (plan: BreedPlan) => void;
  closeModal: () => void;
};

/** What a sheet holds to choose a breeding, with or without a network. */
export function BreederPlanPickerModal({ onSelect, closeModal }: BreederPlanPickerModalProps) {
  const list = useCachedList(planSource);
  return (
    <PickerPanel
      {...list}
      as="sheet"
      empty="No Breeding Found!"
      header={<SheetHeader right={{ text: 'Cancel', onPress: closeModal }} title="Select Breeder Plans" />}
      label={({ searchName, name }) => searchName ?? name}
      search={false}
      onPick={(plan) => {
        onSelect(plan);
        closeModal();
      }}
    />
  );
}
