import { MasterView } from '#/ui/core/MasterView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { SharedLedgersNew } from './SharedLedgersNew';

/** The income and expenses of one breeder or litter as a screen of their own. */
export function SharedLedgers({ navigation, route }: ScreenProps<'SharedLedgers'>) {
  return (
    <MasterView>
      <SharedLedgersNew isFromMenu navigation={navigation} {...route.params} />
    </MasterView>
  );
}
