import './reactAsModule';

import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';

/** Milliseconds for which the page may stay empty until `prepared` resolves. */
const patience = 300;

/**
 * Draws the first screen as soon as `prepared` resolves, and synchronously: by itself, React would delay the drawing,
 * and the browser would show an empty page first.
 */
export function mountApp(App: ComponentType, prepared: Promise<void>): void {
  const late = new Promise<void>((resolve) => setTimeout(resolve, patience));
  void Promise.race([prepared, late]).then(() => flushSync(() => registerRootComponent(App)));
}
