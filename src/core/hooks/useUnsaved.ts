import { useEffect, useId } from 'react';

import { useTypedEntries } from './useTypedEntries';

/** Guards an entry that has its own save, on a screen with other entries: saving one keeps the others guarded. */
export function useUnsaved(isUnsaved: boolean) {
  const entries = useTypedEntries();
  const id = useId();
  useEffect(() => {
    if (!isUnsaved) return;
    entries.note(id, true);
    return () => entries.note(id, false);
  }, [entries, id, isUnsaved]);
}
