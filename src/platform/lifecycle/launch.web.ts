import type { ComponentType } from 'react';
import { flushSync } from 'react-dom';
import { AppRegistry, InteractionManager } from 'react-native';
import { prepareDatabase } from '../storage/sqlite';

const LIST_WORK_MS = 16;

/** A browser reads the database in its own time, so the app starts when that is there. */
export async function launch(appKey: string, start: () => ComponentType): Promise<void> {
  await prepareDatabase();
  // Without a deadline lists draw their next rows in the browser's idle time, which may not come for seconds after a scroll.
  InteractionManager.setDeadline(LIST_WORK_MS);
  const Root = start();
  AppRegistry.registerComponent(appKey, () => Root);
  flushSync(() => AppRegistry.runApplication(appKey, { rootTag: document.getElementById('root') }));
}
