import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function CageCardsKitsDetailesScreen({ navigation }: ScreenProps<'CageCardsKitsDetailes'>) {
  return <PlainView navigation={navigation} title="Cage" />;
}
