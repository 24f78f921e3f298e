import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';
import { AppRegistry } from 'react-native';
import { prepareDatabase } from '../storage/sqlite';

/** A browser reads the database in its own time, so the app starts when that is there. */
export async function launch(appKey: string, start: () => ComponentType): Promise<void> {
  await prepareDatabase();
  const Root = start();
  AppRegistry.registerComponent(appKey, () => Root);
  flushSync(() => AppRegistry.runApplication(appKey, { rootTag: document.getElementById('root') }));
}
