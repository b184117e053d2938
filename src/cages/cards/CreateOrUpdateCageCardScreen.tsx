import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function CreateOrUpdateCageCardScreen({ navigation }: ScreenProps<'CreateOrUpdateCageCard'>) {
  return <PlainView navigation={navigation} title="Cage Card" />;
}
