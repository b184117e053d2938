import type { AppNavigation } from '#/ui/navigation/AppNavigation';

/**
 * Takes a step that a late answer allows: at once, or when the user comes back to the screen. Other screens that
 * were opened meanwhile are left alone, and a screen that was closed takes no step.
 */
export function whenInFront(navigation: Pick<AppNavigation, 'isFocused' | 'onFocus'>, step: () => void) {
  if (navigation.isFocused()) return step();
  const stop = navigation.onFocus(() => {
    stop();
    step();
  });
}
