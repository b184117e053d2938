import { createContext, useContext, useEffect, useId, useRef } from 'react';

import type { TypedEntries } from '#/core/hooks/TypedEntries';

/** The entries of the form around a field. */
export const FormContext = createContext<TypedEntries | null>(null);

/**
 * For whatever the user fills in, with the value that it shows: tells the form when that becomes another one. Call the
 * result when the user begins to change it; what the app fills in by itself is no entry.
 */
export function useEntry(value: unknown): () => void {
  const form = useContext(FormContext);
  const id = useId();
  const before = useRef<{ value: unknown; round: number }>(null);
  useEffect(() => {
    if (form && before.current?.round === form.round) form.note(id, before.current.value !== value);
  }, [form, id, value]);
  return () => {
    if (form && before.current?.round !== form.round) before.current = { value, round: form.round };
  };
}
