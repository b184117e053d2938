import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function HealthViewScreen({ navigation }: ScreenProps<'HealthView'>) {
  return <PlainView navigation={navigation} title="Health" />;
}
