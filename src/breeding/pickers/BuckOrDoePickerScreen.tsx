import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function BuckOrDoePickerScreen({ navigation }: ScreenProps<'BuckOrDoePicker'>) {
  return <PlainView navigation={navigation} title="Select Breeder" />;
}
