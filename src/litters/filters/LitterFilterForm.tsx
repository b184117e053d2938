import type { Breeder } from '#/api/breeders/Breeder';
import { PlainPart } from '#/ui/core/PlainPart';

export type LitterFilterOptions = {
  buck?: Breeder;
  doe?: Breeder;
  /** Day texts such as "2026-03-01", or empty. */
  bred: { from: string; to: string };
  born: { from: string; to: string };
  id: string;
  cage: string;
  prefix: string;
};

export type LitterFilterFormProps = {
  filterOptions: LitterFilterOptions;
  onSubmit: (options: LitterFilterOptions) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function LitterFilterForm(_props: LitterFilterFormProps) {
  return <PlainPart title="LitterFilterForm" />;
}
