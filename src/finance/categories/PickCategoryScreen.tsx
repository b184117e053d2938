import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function PickCategoryScreen({ navigation }: ScreenProps<'PickCategory'>) {
  return <PlainView navigation={navigation} title="Select Category" />;
}
