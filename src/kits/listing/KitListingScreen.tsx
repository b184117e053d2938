import { MasterView } from '#/ui/core/MasterView';
import { BackHeader } from '#/ui/headers/BackHeader';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { KitListing } from './KitListing';
import { emptyFilter } from './KitQuestion';

/** The kits of a breeder, to which its profile leads. */
export function KitListingScreen({ navigation, route }: ScreenProps<'KitListing'>) {
  const { breeder, isBuck, isLiveKit } = route.params ?? {};
  const filter = breeder && {
    ...emptyFilter,
    [isBuck === 'buck' ? 'buck' : 'doe']: breeder,
    status: isLiveKit ? ('Active' as const) : ('All' as const),
  };
  return (
    <MasterView>
      <BackHeader title="Kits" onBack={navigation.goBack} />
      <KitListing filter={filter} navigation={navigation} />
    </MasterView>
  );
}
