import './reactAsModule';

import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';

/** How long an empty page may stand while the device is looked through. */
const patience = 300;

/**
 * Draws the first screen as soon as it is known which, and in one go: left to itself, React would put the drawing off,
 * and the browser would show an empty page first.
 */
export function mountApp(App: ComponentType, prepared: Promise<void>): void {
  const late = new Promise<void>((resolve) => setTimeout(resolve, patience));
  void Promise.race([prepared, late]).then(() => flushSync(() => registerRootComponent(App)));
}
