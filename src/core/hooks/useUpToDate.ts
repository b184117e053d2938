import { useEffect } from 'react';

import { useOnScreenFocus } from './useOnScreenFocus';

/**
 * Keeps a profile's tab up to date: asks again for what may be outdated when the user comes back to it, and when the
 * profile shows a change of its subject, such as a weighing from its menu.
 */
export function useUpToDate(reloadIfStale: () => unknown, subject: unknown) {
  useOnScreenFocus(reloadIfStale);
  useEffect(() => void reloadIfStale(), [reloadIfStale, subject]);
}
