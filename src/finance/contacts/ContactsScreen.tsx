import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ContactsScreen({ navigation }: ScreenProps<'Contacts'>) {
  return <PlainView navigation={navigation} title="Contacts" />;
}
