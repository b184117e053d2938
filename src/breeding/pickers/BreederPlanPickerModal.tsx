import type { BreedPlan } from '#/api/breeding/BreedPlan';
import { PlainPart } from '#/ui/core/PlainPart';

export type BreederPlanPickerModalProps = {
  onSelect: (plan: BreedPlan) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function BreederPlanPickerModal(_props: BreederPlanPickerModalProps) {
  return <PlainPart title="BreederPlanPickerModal" />;
}
