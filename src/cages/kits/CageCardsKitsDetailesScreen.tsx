/*
 * Shows the kits of the cage given in the route and connects each card to the shared kit actions.
 * Data flows from the cached list into the cards; a press opens the litter and the menu button
 * opens the actions, whose dialogs are drawn beside the list. After a change this screen reloads
 * itself and tells the cage list to do the same.
 */
import { CageCardService } from '#/api/cages/CageCardService';
import type { Kit } from '#/api/kits/Kit';
import type { Id } from '#/api/records';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { type ListSource, useCachedList } from '#/core/hooks/useCachedList';
import { alertRefusal } from '#/core/requests/refusal';
import { BackArrowIcon } from '#/images/icons/BackArrowIcon';
import { KitActionDialogs } from '#/kits/actions/KitActionDialogs';
import { useKitActions } from '#/kits/actions/useKitActions';
import { KitCard } from '#/kits/KitCard';
import { MasterView } from '#/ui/core/MasterView';
import { IconHeader } from '#/ui/headers/IconHeader';
import { PagedList } from '#/ui/lists/PagedList';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/**
 * Unlike the template list, this source has no `read` or `write`, so it offers no copy stored on
 * the device.
 */
const source: ListSource<Id, Kit, Kit[]> = {
  ask: CageCardService.getKitsCage,
  toRows: (kits) => kits,
  onRefused: (answer) => alertRefusal(answer),
};

/** The kits that sit in one cage, with everything that can be done with each. */
export function CageCardsKitsDetailesScreen({ navigation, route }: ScreenProps<'CageCardsKitsDetailes'>) {
  // The cage is the copy passed at navigation, so a reload renews the kits but not the name in the
  // header.
  const { cage } = route.params;
  const kits = useCachedList(source, cage.id);
  // The weighing, selling and butchering forms of a cage publish this event after saving.
  useAppEvent(EventSubscription.RefreshKits, kits.reload);
  const actions = useKitActions({
    host: 'cage',
    navigation,
    // Handed to the kit actions as their way to refresh; both steps are needed, because the kits
    // here and the cage list are loaded separately.
    reload() {
      kits.reload();
      // The list of cages counts and weighs these kits.
      AppEventBus.publish(EventSubscription.CageCardEvents);
    },
  });

  return (
    <MasterView>
      <IconHeader
        leftIcon={<BackArrowIcon />}
        leftIconPress={navigation.goBack}
        leftIconText="Back"
        title={cage.name}
      />
      <PagedList
        empty="No Kits yet found!"
        list={kits}
        refused={false}
        renderRow={(kit) => (
          <KitCard
            host="cage"
            kit={kit}
            onMenuPress={() => actions.openMenu(kit)}
            onPress={() => actions.openLitter(kit)}
          />
        )}
      />
      <KitActionDialogs actions={actions} />
    </MasterView>
  );
}
