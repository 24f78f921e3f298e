import { byName, type Native } from './nativeModule';
import { ask, call, listen } from './page';

export const nativeModule = <T extends object>(name: string): Native<T> =>
  byName<T>((operation, args) => call(name, operation, ...args));

export function onNativeEvent<T>(module: string, event: string, listener: (payload: T) => void) {
  if (!ask('host', 'has', module)) throw new Error(`The phone has no ${module}`);
  return listen(module, event, listener);
}
