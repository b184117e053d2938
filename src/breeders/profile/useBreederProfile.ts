import { useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { isWholeBreeder } from '#/api/breeders/isWholeBreeder';
import { getBreeder, setBreeder } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { BreederAction } from '#/breeders/status/BreederAction';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useOpenedRecord } from '#/core/hooks/useOpenedRecord';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { alertRefusal } from '#/core/requests/refusal';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';

const source: RecordSource<Id, Breeder> = {
  read: getBreeder,
  ask: BreederService.getBreeder,
  recordOf: (breeder) => (breeder.id ? breeder : null),
  write: setBreeder,
  onRefused: alertRefusal,
};

export type BreederProfileProps = ScreenProps<'BreederProfile' | 'BreederProfileR'>;

/** The breeder of a profile: the one that was opened, or the one whose cage card was scanned since. */
export function useBreederProfile({ navigation, route: { params } }: BreederProfileProps) {
  const [scanned, setScanned] = useState<{ id: Id; over: typeof params } | null>(null);
  const id = scanned?.over === params ? scanned.id : params.id;
  // A scanned code changes only the profile in sight, not one in another tab.
  useAppEvent(
    EventSubscription.QRScannerBreederEvent,
    (event) => navigation.isFocused() && setScanned({ id: event.id, over: params }),
  );

  const { record, named, isLoading, reload } = useOpenedRecord(
    source,
    id,
    params.breederData,
    isWholeBreeder,
  );

  return {
    breeder: record,
    /** What the breeder is called, while there is no more of it. */
    named,
    isLoading,
    /** Follows whatever was saved about the breeder. */
    onSaveBreeder() {
      reload();
      params.afterSave?.();
    },
    /** Follows a change of status: most of them take the breeder to another list, unless there is more to do. */
    afterAction(action: BreederAction, _target: unknown, isUnfinished: boolean) {
      if (action === 'Undo Butcher' || isUnfinished) {
        reload();
        params.afterSave?.();
        return;
      }
      params.afterSave?.(action);
      navigation.goBack();
      AppEventBus.publish(EventSubscription.BreederActive);
      AppEventBus.publish(EventSubscription.BreederEvents, { type: 'Active' });
    },
  };
}
