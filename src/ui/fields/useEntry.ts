import { createContext, useContext, useEffect, useId } from 'react';

import type { UnsavedChanges } from '#/core/hooks/UnsavedChanges';

/** The entries of the form around a field. */
export const FormContext = createContext<UnsavedChanges | null>(null);

/**
 * Tells the form about unsaved changes of a field or a whole list. `value` is what it shows now. Call the returned
 * function whenever the user begins a change; what the app fills in by itself doesn't count as one.
 */
export function useEntry(value: unknown, name?: string): () => void {
  const form = useContext(FormContext);
  const id = useId();
  useEffect(() => form?.show(id, { value }), [form, id, value]);
  useEffect(() => () => form?.show(id, null), [form, id]);
  return () => form?.begin(id, value, name);
}
