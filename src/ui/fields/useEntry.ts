import { createContext, useContext, useEffect, useId } from 'react';

import type { TypedEntries } from '#/core/hooks/TypedEntries';

/** The entries of the form around a field. */
export const FormContext = createContext<TypedEntries | null>(null);

/**
 * For whatever the user fills in, with the value that it shows: a field's text, or a whole list. Tells the form when that
 * becomes another one. Call the result when the user begins to change it; what the app fills in by itself is no entry.
 */
export function useEntry(value: unknown, name?: string): () => void {
  const form = useContext(FormContext);
  const id = useId();
  useEffect(() => form?.show(id, { value }), [form, id, value]);
  useEffect(() => () => form?.show(id, null), [form, id]);
  return () => form?.begin(id, value, name);
}
