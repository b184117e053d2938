import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function LedgersScreen({ navigation }: ScreenProps<'LedgersScreen'>) {
  return <PlainView navigation={navigation} title="Ledger" />;
}
