import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ReportsNewScreen({ navigation }: ScreenProps<'Reports' | 'ReportsNew'>) {
  return <PlainView navigation={navigation} title="Reports" />;
}
