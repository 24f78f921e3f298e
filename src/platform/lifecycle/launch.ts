import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Runs the app's start and hands its root component to the phone under the key the phone starts it by. */
export function launch(appKey: string, start: () => ComponentType): void {
  const Root = start();
  AppRegistry.registerComponent(appKey, () => Root);
}
