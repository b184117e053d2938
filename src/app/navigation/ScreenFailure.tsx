/*
 * Offers a retry and, where there is something to go back to, a header in place of a screen that
 * failed to draw.
 */
import { Header } from '#/ui/headers/Header';
import { MasterView } from '#/ui/core/MasterView';
import { LoadFailure } from '#/ui/lists/LoadFailure';
import type { AppNavigation } from '#/ui/navigation/AppNavigation';

/**
 * `ScreenBoundary` passes an `onRetry` that clears its failed state, so its children are drawn
 * again.
 */
type ScreenFailureProps = { navigation: AppNavigation; onRetry: () => void };

/** Stands in the place of a screen that broke. */
export function ScreenFailure({ navigation, onRetry }: ScreenFailureProps) {
  return (
    <MasterView>
      {navigation.canGoBack() && <Header navigation={navigation} />}
      <LoadFailure what="This screen" onRetry={onRetry} />
    </MasterView>
  );
}
