import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function AccountSettingsScreen({ navigation }: ScreenProps<'AccountSettings'>) {
  return <PlainView navigation={navigation} title="Account Settings" />;
}
