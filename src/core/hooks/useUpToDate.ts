import { useEffect } from 'react';

import { useReturn } from './useReturn';

/**
 * Keeps a profile's tab up to date: asks again for what may be outdated when the user comes back to it, and when the
 * profile shows a change of its subject, such as a weighing from its menu.
 */
export function useUpToDate(reloadOutdated: () => unknown, subject: unknown) {
  useReturn(reloadOutdated);
  useEffect(() => void reloadOutdated(), [reloadOutdated, subject]);
}
