import { NativeEventEmitter, NativeModules } from 'react-native';
import { ownModules } from './modules/ownModules';
import { byName, type Native } from './nativeModule';

type Operations = Record<string, (...args: unknown[]) => unknown>;

/** Whether this build has the module, from the host app or of its own. */
export const hasNativeModule = (name: string): boolean =>
  Boolean(NativeModules[name] ?? ownModules[name]);

/** The host app's module of that name, else ours. A call to one that the build lacks fails and says which. */
export const nativeModule = <T extends object>(name: string): Native<T> =>
  byName<T>(async (operation, args) => {
    const module = (NativeModules[name] ?? (await ownModules[name]?.())) as Operations | undefined;
    const run = module?.[operation];
    if (!run) throw new Error(`The phone has no ${name}.${operation}`);
    return run(...args);
  });

/** Hears an event of a native module; answers the way to stop. A module that the build lacks sends none. */
export function onNativeEvent<T>(module: string, event: string, listener: (payload: T) => void) {
  if (!NativeModules[module]) return () => {};
  const subscription = new NativeEventEmitter(NativeModules[module]).addListener(event, listener);
  return () => subscription.remove();
}
