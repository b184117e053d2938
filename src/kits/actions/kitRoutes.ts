/*
 * Maps the menu entries that lead to another screen to functions that navigate there. The caller
 * looks up the chosen entry: a function is run with the kit and its litter, and undefined means
 * that the entry is a step with a dialog instead.
 */
import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { AppAlert } from '#/core/alerts';
import { kitName } from '#/kits/kitName';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { kitHosts, type KitHost } from './kitHosts';
import type { KitEntry } from './kitMenuEntries';

type KitRoutes = {
  host: KitHost;
  navigation: AppNavigation;
  reload: () => unknown;
  updateLitter: () => unknown;
};

/** The entries of a kit's menu that lead to another screen. */
export function kitRoutes({ host, navigation, reload, updateLitter }: KitRoutes) {
  const openLitter = (litterId?: number, litterDetail?: Litter | null) => {
    // Replaces the current screen, so going back doesn't return to it. Without an id nothing
    // happens, and a null detail is passed on as undefined.
    if (litterId) navigation.replace('LitterProfile', { litterId, litterDetail: litterDetail ?? undefined });
  };
  const routes: Partial<Record<KitEntry, (kit: Kit, litter: Litter) => void>> = {
    Edit: (kit, litter) =>
      navigation.navigate('EditKitNew', { kit, litterId: litter.id, litter, updateLitter }),
    'View as Breeder'({ breeder }) {
      // A promoted kit may come without its breeder; the user is then told in the words of the
      // list, and no screen opens.
      if (!breeder) return AppAlert.show('Failed', kitHosts[host].noBreeder);
      navigation.navigate('BreederProfile', {
        id: breeder.id,
        breederName: breeder.name,
        afterSave: reload,
        breederData: breeder,
        rootIsKit: host === 'litter',
      });
    },
    'View Birth Litter': (kit) => openLitter(kit.original_litter_id, kit.original_litter),
    'View Foster Litter': (kit) => openLitter(kit.litter_id, kit.litter),
    Pedigree: (kit) =>
      navigation.navigate('NewPedigree1', {
        id: kit.id,
        token: kit.token ?? undefined,
        isKit: true,
        title: kitName(kit),
      }),
  };
  return routes;
}
