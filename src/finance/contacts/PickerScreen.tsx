import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function PickerScreen({ navigation }: ScreenProps<'Picker'>) {
  return <PlainView navigation={navigation} title="Select" />;
}
