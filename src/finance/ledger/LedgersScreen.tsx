import { MasterView } from '#/ui/core/MasterView';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { SharedLedgersNew } from './SharedLedgersNew';

/** The income and expenses of the rabbitry. */
export function LedgersScreen({ navigation }: ScreenProps<'LedgersScreen'>) {
  return (
    <MasterView>
      <SharedLedgersNew isFromMenu navigation={navigation} />
    </MasterView>
  );
}
