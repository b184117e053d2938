import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function LedgerCategories2Screen({ navigation }: ScreenProps<'LedgerCategories2'>) {
  return <PlainView navigation={navigation} title="Categories" />;
}
