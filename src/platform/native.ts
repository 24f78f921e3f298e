import { NativeEventEmitter, NativeModules } from 'react-native';
import { byName, type Native } from './nativeModule';

/** The native module of that name. A call to one that the phone lacks fails and says which. */
export const nativeModule = <T extends object>(name: string): Native<T> =>
  byName<T>((operation, args) => {
    const module = NativeModules[name] as
      Record<string, (...args: unknown[]) => unknown> | undefined;
    const run = module?.[operation];
    if (!run) throw new Error(`The phone has no ${name}.${operation}`);
    return run(...args);
  });

/** Hears an event of a native module; answers the way to stop. */
export function onNativeEvent<T>(module: string, event: string, listener: (payload: T) => void) {
  if (!NativeModules[module]) throw new Error(`The phone has no ${module}`);
  const subscription = new NativeEventEmitter(NativeModules[module]).addListener(event, listener);
  return () => subscription.remove();
}
