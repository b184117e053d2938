import { NavigationContext, usePreventRemove } from '@react-navigation/native';
import { useContext, useEffect, useSyncExternalStore } from 'react';

import type { UnsavedChanges } from '#/core/hooks/UnsavedChanges';
import { useUnsavedChanges, WindowEntries } from '#/core/hooks/useUnsavedChanges';
import { holdPage } from '#/platform/holdPage';
import { skipLeaveGuard } from '#/ui/navigation/skipLeaveGuard';

/** Asks before the user leaves a screen or the browser's page with unsaved entries. Once for each screen or window. */
export function UnsavedChangesGuard() {
  const entries = useUnsavedChanges();
  const isInWindow = useContext(WindowEntries) !== null;
  const isOnScreen = useContext(NavigationContext) !== undefined && !isInWindow;
  const exist = useSyncExternalStore(entries.subscribe, entries.exist);
  useEffect(() => (exist ? holdPage() : undefined), [exist]);
  return isOnScreen && <ScreenGuard entries={entries} exist={exist} />;
}

/** For a screen, which the tab bar, the system's back or a swipe can close. An `AppWindow` asks by itself. */
function ScreenGuard({ entries, exist }: { entries: UnsavedChanges; exist: boolean }) {
  const navigation = useContext(NavigationContext);
  usePreventRemove(exist, ({ data: { action } }) => {
    if ('skipsLeaveGuard' in action) navigation?.dispatch(action);
    // `skipLeaveGuard` keeps the screens below, which may have unsaved entries too, from asking again.
    else entries.leave(() => navigation?.dispatch(skipLeaveGuard(action)));
  });
  return null;
}
