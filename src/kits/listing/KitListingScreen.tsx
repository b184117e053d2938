import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function KitListingScreen({ navigation }: ScreenProps<'KitListing'>) {
  return <PlainView navigation={navigation} title="Kits" />;
}
