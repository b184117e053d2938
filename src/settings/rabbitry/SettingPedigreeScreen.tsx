import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function SettingPedigreeScreen({ navigation }: ScreenProps<'SettingPedigree'>) {
  return <PlainView navigation={navigation} title="Rabbitry Settings" />;
}
