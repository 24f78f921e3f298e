import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** A browser reads the database in its own time, so the app starts when that is there. */
export async function launch(appKey: string, start: () => ComponentType): Promise<void> {
  const Root = start();
  AppRegistry.registerComponent(appKey, () => Root);
  AppRegistry.runApplication(appKey, { rootTag: document.getElementById('root') });
}
