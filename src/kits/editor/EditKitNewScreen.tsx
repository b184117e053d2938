import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function EditKitNewScreen({ navigation }: ScreenProps<'EditKitNew'>) {
  return <PlainView navigation={navigation} title="Kit" />;
}
