import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';

/** Hands the app to the system, which shows the launch picture until it is drawn. */
export function mountApp(App: ComponentType, _prepared: Promise<void>): void {
  registerRootComponent(App);
}
