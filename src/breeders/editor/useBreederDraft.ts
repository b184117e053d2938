import { useRef, useState } from 'react';

import type { BreederDraft } from './BreederDraft';

/** A draft in which what arrives late fills only the fields that the user has not touched. */
export function useBreederDraft(initial: () => BreederDraft) {
  const [draft, setDraft] = useState(initial);
  const touched = useRef(new Set<string>());

  return {
    draft,
    /** Writes what the user has entered or chosen. */
    set(members: BreederDraft) {
      Object.keys(members).forEach((name) => touched.current.add(name));
      setDraft((now) => ({ ...now, ...members }));
    },
    /** Writes what the device or the server knows. */
    fill(members: BreederDraft) {
      const untouched = Object.entries(members).filter(([name]) => !touched.current.has(name));
      setDraft((now) => ({ ...now, ...Object.fromEntries(untouched) }));
    },
  };
}
