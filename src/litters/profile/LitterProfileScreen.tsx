import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function LitterProfileScreen({ navigation }: ScreenProps<'LitterProfile'>) {
  return <PlainView navigation={navigation} title="Litter" />;
}
