import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ChangePasswordScreen({ navigation }: ScreenProps<'ChangePassword'>) {
  return <PlainView navigation={navigation} title="Change Password" />;
}
