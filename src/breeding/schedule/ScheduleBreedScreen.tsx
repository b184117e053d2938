import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ScheduleBreedScreen({ navigation }: ScreenProps<'ScheduleBreed'>) {
  return <PlainView navigation={navigation} title="Schedule Breed" />;
}
