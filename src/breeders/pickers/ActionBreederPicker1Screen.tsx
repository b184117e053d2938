import { Header } from '#/ui/headers/Header';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { BreederPickerPanel } from './BreederPickerPanel';

/** Asks for one buck or one doe, or for none. */
export function ActionBreederPicker1Screen({ navigation, route }: ScreenProps<'ActionBreederPicker1'>) {
  const { isDoe = false, selectedId, onSelect } = route.params;
  return (
    <BreederPickerPanel
      as="screen"
      header={<Header navigation={navigation} title="Breeders" />}
      isDoe={isDoe}
      selectedId={selectedId}
      onPick={(breeder) => {
        onSelect?.(breeder);
        navigation.goBack();
      }}
    />
  );
}
