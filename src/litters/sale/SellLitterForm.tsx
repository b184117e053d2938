import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type SellLitterFormProps = {
  litter: Litter;
  /** The kits that are offered for sale. */
  kits: Kit[];
  afterSave: () => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function SellLitterForm(_props: SellLitterFormProps) {
  return <PlainPart title="SellLitterForm" />;
}
