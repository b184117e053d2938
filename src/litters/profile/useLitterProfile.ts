import { useState } from 'react';

import type { Litter } from '#/api/litters/Litter';
import { isWholeLitter } from '#/api/litters/isWholeLitter';
import { LitterService } from '#/api/litters/LitterService';
import { getKits, getLitterDetail, getLittersList, setLitterDetail } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import { AppEventBus, EventSubscription } from '#/core/events';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useOpenedRecord } from '#/core/hooks/useOpenedRecord';
import { alertRefusal } from '#/core/requests/refusal';
import { showActiveLitters } from '#/core/showActiveLitters';
import { newKit } from '#/kits/editor/newKit';
import type { LitterAction } from '#/litters/status/useLitterStatus';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

/** The device's copy. One that was never opened may stand in the list for pickers, which is there without a network. */
async function readLitter(id: Id): Promise<Litter | null> {
  const isIt = (litter: Litter) => String(litter.id) === String(id) && isWholeLitter(litter);
  return (await getLitterDetail(id)) ?? (await getLittersList())?.find(isIt) ?? null;
}

const source: RecordSource<Id, Litter> = {
  read: readLitter,
  ask: LitterService.getLitter,
  recordOf: (litter) => (litter.id ? litter : null),
  write: setLitterDetail,
  onRefused: alertRefusal,
};

/** The litter of a profile: the one that was opened, or the one whose cage card was scanned since. */
export function useLitterProfile({ navigation, route: { params } }: ScreenProps<'LitterProfile'>) {
  const [scanned, setScanned] = useState<{ id: Id; over: typeof params } | null>(null);
  const id = scanned?.over === params ? scanned.id : params.litterId;
  // A scanned code changes only the profile in sight, not one in another tab.
  useAppEvent(
    EventSubscription.QRScannerLitterEvent,
    ({ litterId }) => navigation.isFocused() && setScanned({ id: litterId, over: params }),
  );

  const { record, named, isLoading, reload, change } = useOpenedRecord(
    source,
    id,
    params.litterDetail,
    isWholeLitter,
  );
  // Whatever became of its kits shows in the litter's figures.
  useAppEvent(EventSubscription.RefreshKits, reload);

  /** Follows whatever was saved about the litter. */
  function reloadDetails() {
    reload();
    params.loadLitters?.('Active');
  }

  return {
    litter: record,
    /** What the litter is called, while there is no more of it. */
    named,
    isLoading,
    reload,
    reloadDetails,
    onEdited(litter: Litter) {
      change(() => litter);
      reloadDetails();
      showActiveLitters();
    },
    onStatusChanged(action: LitterAction) {
      showActiveLitters();
      if (action === 'Delete') {
        params.loadLitters?.('Active');
        navigation.goBack();
        return;
      }
      reloadDetails();
      AppEventBus.publish(EventSubscription.RefreshKits);
    },
    async addKit() {
      if (!record) return;
      const kits = (await getKits(record.id)) ?? [];
      navigation.navigate('EditKitNew', {
        kit: newKit(record, kits),
        isNewKit: true,
        litterId: record.id,
        litter: record,
        refreshKits: () => AppEventBus.publish(EventSubscription.RefreshKits),
        updateLitter: () => params.loadLitters?.('Active'),
      });
    },
  };
}
