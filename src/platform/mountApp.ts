import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { AppConfig } from './AppConfig';

/** Hands the app to the system, which shows the launch picture until it is drawn. */
export function mountApp(App: ComponentType, _prepared: Promise<void>): void {
  // Under the name that Expo's native projects start, and under its own.
  registerRootComponent(App);
  AppRegistry.registerComponent(AppConfig.name, () => App);
}
