import { PlainView } from '#/ui/core/PlainView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** Not built yet. */
export function ReferralsNewScreen({ navigation }: ScreenProps<'ReferralsNew' | 'Referrals'>) {
  return <PlainView navigation={navigation} title="Referrals" />;
}
