import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function SelectBreederPlanScreen({ navigation }: ScreenProps<'SelectBreederPlan'>) {
  return <PlainView navigation={navigation} title="Select Breeding Plan" />;
}
