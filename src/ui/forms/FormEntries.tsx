import { type ReactNode, useEffect } from 'react';

import { prefetchChecks } from '#/core/hooks/prefetchChecks';
import { useUnsavedChanges } from '#/core/hooks/useUnsavedChanges';
import { FormContext } from '#/ui/fields/useEntry';
import { UnsavedChangesGuard } from './UnsavedChangesGuard';

/**
 * Watches the fields inside for unsaved entries, so that the user is asked before a slip of the thumb throws them
 * away. For forms and dialogs, but not for the filters of a list.
 */
export function FormEntries({ children }: { children: ReactNode }) {
  const typed = useUnsavedChanges();
  useEffect(() => {
    prefetchChecks();
    return typed.subscribe(prefetchChecks);
  }, [typed]);
  return (
    <FormContext value={typed}>
      <UnsavedChangesGuard />
      {children}
    </FormContext>
  );
}
