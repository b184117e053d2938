import { useState } from 'react';

import type { ChainPreview } from '#/api/breeding/ChainPreview';
import { PickerPanel } from '#/ui/pickers/PickerPanel';
import { SheetHeader } from '#/ui/sheets/SheetHeader';

type ChainSelectSheetProps = {
  breedChains: readonly ChainPreview[];
  selectedBreedChain?: ChainPreview;
  isLitter?: boolean;
  onSelect: (chain: ChainPreview | undefined) => void;
  closeModal: () => void;
};

/** What a sheet holds to choose the template from which a litter or a breeding gets its tasks. */
export function ChainSelectSheet({
  breedChains,
  selectedBreedChain,
  isLitter = false,
  onSelect,
  closeModal,
}: ChainSelectSheetProps) {
  const [chosenId, setChosenId] = useState(selectedBreedChain?.breed_chain.id);
  const isChosen = ({ breed_chain }: ChainPreview) => breed_chain.id === chosenId;
  return (
    <PickerPanel
      as="sheet"
      header={
        <SheetHeader
          left={{ text: 'Cancel', onPress: closeModal }}
          right={{
            text: 'Save',
            onPress: () => {
              onSelect(breedChains.find(isChosen));
              closeModal();
            },
          }}
          title={isLitter ? 'Litter Chain' : 'Breeder Chain'}
        />
      }
      isChosen={isChosen}
      label={({ breed_chain }) => breed_chain.name}
      rows={breedChains}
      search={false}
      onPick={({ breed_chain }) => setChosenId(breed_chain.id)}
    />
  );
}
