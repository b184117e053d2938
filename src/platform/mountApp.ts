import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

import { AppConfig } from './AppConfig';

/** Hands the app to the system, which shows the launch picture until it is drawn. */
export function mountApp(App: ComponentType, _prepared: Promise<void>): void {
  AppRegistry.registerComponent(AppConfig.name, () => App);
  // The shell that Expo generates asks for it under a name of its own.
  registerRootComponent(App);
}
