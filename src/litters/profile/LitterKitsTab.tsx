/*
 * Joins two separately loaded lists, the litter's own kits and those living elsewhere, into one
 * list of cards under the litter's figures. Menus, dialogs and the sheet of dead kits all act
 * through callbacks that load both lists again and then have the litter itself refreshed. An
 * app-wide event triggers the reload of the kits too.
 */
import { useMemo, useState } from 'react';

import type { Kit } from '#/api/kits/Kit';
import type { Litter } from '#/api/litters/Litter';
import { LitterService } from '#/api/litters/LitterService';
import { getKits, setKits } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { useButcheringAllowed } from '#/breeders/useButcheringAllowed';
import { EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import { KitActionDialogs } from '#/kits/actions/KitActionDialogs';
import { useKitActions } from '#/kits/actions/useKitActions';
import { DiedKitsUndoSheet } from '#/kits/deaths/DiedKitsUndoSheet';
import { PagedList } from '#/ui/lists/PagedList';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';
import { BottomSheet } from '#/ui/sheets/BottomSheet';
import { LitterFigures } from './LitterFigures';
import { LitterKitCard } from './LitterKitCard';

type LitterKitsTabProps = {
  navigation: AppNavigation;
  litter: Litter;
  /** Asks for the litter again: its figures follow its kits. */
  reloadLitter: () => void;
  /** The same, and tells the lists of litters. */
  updateLitter: () => void;
};

/**
 * Has a stored copy on the device to read from and write to, beside the request to the service.
 */
const ownKits: RecordSource<Id, Kit[]> = {
  read: getKits,
  ask: LitterService.getKits,
  write: setKits,
};
/**
 * With neither `read` nor `write`, this source has only the request: these kits aren't kept on the
 * device.
 */
const kitsAway: RecordSource<Id, Kit[]> = { ask: LitterService.getFosteredKits };

/** The kits that live in the litter, and those that were born in it and live in another one. */
export function LitterKitsTab({ navigation, litter, reloadLitter, updateLitter }: LitterKitsTabProps) {
  const own = useCachedRecord(ownKits, litter.id);
  const away = useCachedRecord(kitsAway, litter.id);
  const isButcheringAllowed = useButcheringAllowed();
  const [isShowingDied, setShowingDied] = useState(false);

  // Both lists must go together, because a kit that is fostered or taken back moves from one to
  // the other.
  function reloadKits() {
    own.reload();
    away.reload();
  }
  // The litter isn't asked for here, since the profile's hook listens to the same event and
  // reloads it.
  useAppEvent(EventSubscription.RefreshKits, reloadKits);

  // For changes that the lists of litters must hear of as well; the plain `reload` given to the
  // actions below stops at the litter.
  function updateAll() {
    reloadKits();
    updateLitter();
  }

  const actions = useKitActions({
    host: 'litter',
    navigation,
    litter,
    reload() {
      reloadKits();
      reloadLitter();
    },
    updateLitter: updateAll,
  });

  // Own kits come first, then those away. A list that hasn't arrived counts as empty, so the other
  // can already be shown.
  const rows = useMemo(
    () => [
      ...(own.record ?? []).map((kit) => ({ id: kit.id, kit, isAway: false })),
      ...(away.record ?? []).map((kit) => ({ id: kit.id, kit, isAway: true })),
    ],
    [own.record, away.record],
  );
  // Loading and failure follow the own kits alone. A failed request counts as a failure only when
  // there are no kits to show, but the retry is offered either way and asks for both lists.
  return (
    <>
      <PagedList
        empty=""
        header={<LitterFigures litter={litter} onOpenDied={() => setShowingDied(true)} />}
        list={{
          rows,
          isLoading: own.isLoading,
          hasFailed: own.hasFailed && !own.record,
          reload: own.hasFailed ? reloadKits : undefined,
          reloadIfStale() {
            void own.reloadIfStale();
            void away.reloadIfStale();
          },
        }}
        renderRow={({ kit, isAway }) => (
          <LitterKitCard
            isAway={isAway}
            isButcheringAllowed={isButcheringAllowed}
            kit={kit}
            onMenuPress={() => actions.openMenu(kit, isAway)}
          />
        )}
      />
      <KitActionDialogs actions={actions} />
      <BottomSheet height={0.9} visible={isShowingDied} onClose={() => setShowingDied(false)}>
        <DiedKitsUndoSheet
          closeModal={() => setShowingDied(false)}
          litterId={litter.id}
          updateLitter={updateAll}
        />
      </BottomSheet>
    </>
  );
}
