import type { Litter } from '#/api/litters/Litter';
import { PlainPart } from '#/ui/core/PlainPart';

export type SelectLitterScreenProps = {
  /** Each carries its label as `searchName`. */
  litters: (Litter & { searchName: string })[];
  onSelect: (litter: Litter) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function SelectLitterScreen(_props: SelectLitterScreenProps) {
  return <PlainPart title="SelectLitterScreen" />;
}
