import type { BreedChain } from '#/core/settings/BreedChain';
import { PlainPart } from '#/ui/core/PlainPart';

export type ChainTemplatesSheetProps = {
  breedChains: BreedChain[];
  selectedBreedChain?: BreedChain | null;
  isLitter?: boolean;
  isTreatment?: boolean;
  afterSave: (chain: BreedChain) => void;
  onSelect: (chain: BreedChain) => void;
  closeModal: () => void;
};

/** Not built yet. */
export function ChainTemplatesSheet(_props: ChainTemplatesSheetProps) {
  return <PlainPart title="ChainTemplatesSheet" />;
}
