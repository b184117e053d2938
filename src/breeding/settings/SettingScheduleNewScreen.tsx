import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function SettingScheduleNewScreen({ navigation }: ScreenProps<'SettingScheduleNew'>) {
  return <PlainView navigation={navigation} title="Schedule Setting" />;
}
