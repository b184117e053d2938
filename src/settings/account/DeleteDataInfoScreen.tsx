import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function DeleteDataInfoScreen({ navigation }: ScreenProps<'DeleteDataInfo'>) {
  return <PlainView navigation={navigation} title="Delete My Data" />;
}
