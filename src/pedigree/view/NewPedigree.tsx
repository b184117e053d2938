import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function NewPedigree({ navigation }: ScreenProps<'NewPedigree' | 'NewPedigree1'>) {
  return <PlainView navigation={navigation} title="Pedigree" />;
}
