import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function PrintCageCardScreen({ navigation }: ScreenProps<'PrintCageCard' | 'PrintCageCard2'>) {
  return <PlainView navigation={navigation} title="Print Cage Cards" />;
}
