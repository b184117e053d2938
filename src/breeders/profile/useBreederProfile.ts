import { useMemo, useState } from 'react';

import type { Breeder } from '#/api/breeders/Breeder';
import { BreederService } from '#/api/breeders/BreederService';
import { getBreeder, setBreeder } from '#/api/LocalCache';
import type { Id } from '#/api/records';
import type { BreederAction } from '#/breeders/status/BreederAction';
import { AppEventBus, EventSubscription } from '#/core/events';
import { useAppEvent } from '#/core/hooks/useAppEvent';
import { useCachedRecord } from '#/core/hooks/useCachedRecord';
import type { RecordSource } from '#/core/hooks/RecordLoader';
import { alertRefusal } from '#/core/requests/refusal';
import type { ScreenProps } from '#/ui/navigation/AppNavigation';
import { useReturn } from '#/ui/navigation/useReturn';

/** The list may know more of the breeder than the copy, and is all there is before the first visit. */
const breederSource = (listed: Breeder | null): RecordSource<Id, Breeder> => ({
  async read(id) {
    const copy = await getBreeder(id);
    return listed ? { ...copy, ...listed } : copy;
  },
  ask: BreederService.getBreeder,
  recordOf: (breeder) => (breeder.id ? breeder : null),
  write: (breeder, id) => setBreeder(breeder, id),
  onRefused: alertRefusal,
});

export type BreederProfileProps = ScreenProps<'BreederProfile' | 'BreederProfileR'>;

/** The breeder of a profile: the one that was opened, or the one whose cage card was scanned since. */
export function useBreederProfile({ navigation, route: { params } }: BreederProfileProps) {
  const [scanned, setScanned] = useState<{ id: Id; over: typeof params } | null>(null);
  const id = scanned?.over === params ? scanned.id : params.id;
  // A profile that waits in another tab keeps its breeder.
  useAppEvent(
    EventSubscription.QRScannerBreederEvent,
    (event) => navigation.isFocused() && setScanned({ id: event.id, over: params }),
  );

  const opened = params.breederData;
  const listed = opened && String(opened.id) === String(id) ? opened : null;
  const source = useMemo(() => breederSource(listed), [listed]);
  const { record, isLoading, reload, reloadOutdated } = useCachedRecord(source, id);
  useReturn(reloadOutdated);

  return {
    breeder: record ?? listed,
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
