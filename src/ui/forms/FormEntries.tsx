import { type ReactNode, useEffect } from 'react';

import { askAhead } from '#/core/hooks/askAhead';
import { useTypedEntries } from '#/core/hooks/useTypedEntries';
import { FormContext } from '#/ui/fields/useEntry';
import { EntryGuard } from './EntryGuard';

/**
 * Watches the fields inside for unsaved entries, so that the user is asked before a slip of the thumb throws them
 * away. For forms and dialogs, but not for the filters of a list.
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
