import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ReportDetailNewScreen({ navigation }: ScreenProps<'ReportDetailNew'>) {
  return <PlainView navigation={navigation} title="Report" />;
}
