import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function FramScreen({ navigation }: ScreenProps<'Fram'>) {
  return <PlainView navigation={navigation} title="Manage Farms" />;
}
