import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function EditLitterScreen({ navigation }: ScreenProps<'EditLitter'>) {
  return <PlainView navigation={navigation} title="Edit Litter" />;
}
