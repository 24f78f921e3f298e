import type { ComponentType } from 'react';
import { AppRoot } from './AppRoot';

/** Everything that happens before the first screen, in its order. */
export function start(): ComponentType {
  return AppRoot;
}
