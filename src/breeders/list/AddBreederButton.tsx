import { QuickActionItemType } from '#/core/enums/buttons';
import { QuickActionButton } from '#/ui/actions/QuickActionButton';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

type AddBreederButtonProps = { navigation: AppNavigation; afterSave: () => void };

/** The floating button of the list: new breeders, and what might come of a pair. */
export function AddBreederButton({ navigation, afterSave }: AddBreederButtonProps) {
  const actions = [
    { title: 'ADD', onPress: () => navigation.navigate('CreateBreeder', { afterSave }) },
    { title: 'ADD  MANY', onPress: () => navigation.navigate('ImportBreeders') },
    { title: 'PREDICT', onPress: () => navigation.navigate('BuckOrDoePicker') },
    { title: 'LINE BREEDING', onPress: () => navigation.navigate('BuckOrDoePicker') },
  ];
  return (
    <QuickActionButton actions={actions.map((item) => ({ ...item, itemType: QuickActionItemType.Add }))} />
  );
}
