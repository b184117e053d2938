import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function General1Screen({ navigation }: ScreenProps<'General1'>) {
  return <PlainView navigation={navigation} title="General" />;
}
