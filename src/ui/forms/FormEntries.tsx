import { type ReactNode, useEffect } from 'react';

import { askAhead } from '#/core/hooks/askAhead';
import { useTypedEntries } from '#/core/hooks/useTypedEntries';
import { FormContext } from '#/ui/fields/useEntry';
import { EntryGuard } from './EntryGuard';

/**
 * Has the fields inside tell what the user enters, so that no slip of the thumb throws it away. Forms and dialogs have
 * it; what only filters a list does without.
 */
export function FormEntries({ children }: { children: ReactNode }) {
  const typed = useTypedEntries();
  useEffect(() => {
    askAhead();
    return typed.subscribe(askAhead);
  }, [typed]);
  return (
    <FormContext value={typed}>
      <EntryGuard />
      {children}
    </FormContext>
  );
}
