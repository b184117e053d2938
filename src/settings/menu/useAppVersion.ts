import { useEffect, useState } from 'react';

import { deviceFacts } from '#/platform/device';
import { type StoreVersion, StoreVersionChecker } from '#/platform/StoreVersionChecker';

/** The running version, and the store's where that is newer. */
export function useAppVersion() {
  const [store, setStore] = useState<StoreVersion | null>(null);
  useEffect(() => {
    StoreVersionChecker.needsUpdate()
      .then(setStore)
      .catch((error: unknown) => console.info('The store named no version', error));
  }, []);
  return { running: deviceFacts().app_version, latest: store?.isNeeded ? store.latestVersion : undefined };
}
