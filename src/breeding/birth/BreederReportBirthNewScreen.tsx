import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function BreederReportBirthNewScreen({ navigation }: ScreenProps<'BreederReportBirthNew'>) {
  return <PlainView navigation={navigation} title="Report Birth" />;
}
