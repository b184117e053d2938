import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type RecordLitterWeightsScreenProps = {
  /** Without a litter the user picks one. */
  litter?: Litter;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function RecordLitterWeightsScreen(_props: RecordLitterWeightsScreenProps) {
  return <PlainPart title="RecordLitterWeightsScreen" />;
}
