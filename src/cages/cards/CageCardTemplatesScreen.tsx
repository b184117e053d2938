import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function CageCardTemplatesScreen({ navigation }: ScreenProps<'Contacts'>) {
  return <PlainView navigation={navigation} title="Cage Cards" />;
}
