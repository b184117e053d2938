import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function LittersScreen({ navigation }: ScreenProps<'Litters'>) {
  return <PlainView navigation={navigation} title="Litters" />;
}
