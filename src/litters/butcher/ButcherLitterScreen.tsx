import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ButcherLitterScreen({ navigation }: ScreenProps<'ButcherLitter'>) {
  return <PlainView navigation={navigation} title="Butcher Litter" />;
}
