import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function CreateOrUpdateContactScreen({ navigation }: ScreenProps<'CreateOrUpdateContact'>) {
  return <PlainView navigation={navigation} title="Contact" />;
}
