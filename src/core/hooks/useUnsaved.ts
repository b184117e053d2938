import { useEffect, useId } from 'react';

import { useTypedEntries } from './useTypedEntries';

/** Guards a small entry that is saved by itself, where its screen holds others: saving one keeps the rest guarded. */
export function useUnsaved(isUnsaved: boolean) {
  const entries = useTypedEntries();
  const id = useId();
  useEffect(() => {
    if (!isUnsaved) return;
    entries.note(id, true);
    return () => entries.note(id, false);
  }, [entries, id, isUnsaved]);
}
