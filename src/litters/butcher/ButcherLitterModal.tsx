import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type ButcherLitterModalProps = {
  /** Without a litter the user picks one. */
  litter?: Litter;
  /** Only this kit of the litter is offered. */
  selectedKit?: Kit;
  afterSave?: () => unknown;
  closeModal: () => void;
};

/** Not built yet. */
export function ButcherLitterModal(_props: ButcherLitterModalProps) {
  return <PlainPart title="ButcherLitterModal" />;
}
