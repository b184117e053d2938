import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ProductionDetailsReportScreen({ navigation }: ScreenProps<'ProductionDetailsReport'>) {
  return <PlainView navigation={navigation} title="Production" />;
}
