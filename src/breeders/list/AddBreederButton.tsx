import { useState } from 'react';

import { LineBreedingView } from '#/breeding/lineBreeding/LineBreedingView';
import { GeneticPredictionView } from '#/breeding/prediction/GeneticPredictionView';
import { QuickActionItemType } from '#/core/enums/buttons';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';

type AddBreederButtonProps = { navigation: AppNavigation; afterSave: () => void };

/** The floating button of the list: new breeders, and what might come of a pair. */
export function AddBreederButton({ navigation, afterSave }: AddBreederButtonProps) {
  const [open, setOpen] = useState<'prediction' | 'line breeding' | null>(null);
  const close = () => setOpen(null);
  const actions = [
    { title: 'ADD', onPress: () => navigation.navigate('CreateBreeder', { afterSave }) },
    { title: 'ADD  MANY', onPress: () => navigation.navigate('ImportBreeders') },
    { title: 'PREDICT', onPress: () => setOpen('prediction') },
    { title: 'LINE BREEDING', onPress: () => setOpen('line breeding') },
  ];
  return (
    <>
      <QuickActionButton actions={actions.map((item) => ({ ...item, itemType: QuickActionItemType.Add }))} />
      <BottomSheet
        backCloses={false}
        backdropCloses={false}
        height={open === 'line breeding' ? 0.95 : 0.9}
        visible={open !== null}
        onClose={close}
      >
        {open === 'prediction' && <GeneticPredictionView closeModal={close} />}
        {open === 'line breeding' && <LineBreedingView closeModal={close} />}
      </BottomSheet>
    </>
  );
}
