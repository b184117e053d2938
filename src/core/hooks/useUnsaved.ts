import { useEffect, useId } from 'react';

import { useUnsavedChanges } from './useUnsavedChanges';

/** Guards an entry that has its own save, on a screen with other entries: saving one keeps the others guarded. */
export function useUnsaved(isUnsaved: boolean) {
  const entries = useUnsavedChanges();
  const id = useId();
  useEffect(() => {
    if (!isUnsaved) return;
    entries.note(id, true);
    return () => entries.note(id, false);
  }, [entries, id, isUnsaved]);
}
