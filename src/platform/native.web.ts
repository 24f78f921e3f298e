/*
 * Sends each operation to the page under its module's name, as a call that answers later.
 */
import { byName, type Native } from './nativeModule';
import { ask, call, listen } from './page';

export const hasNativeModule = (name: string): boolean => ask('host', 'has', name);

export const nativeModule = <T extends object>(name: string): Native<T> =>
  byName<T>((operation, args) => call(name, operation, ...args));

/**
 * The page is asked once, on subscribing; for a module it lacks, the way to stop does nothing.
 */
export const onNativeEvent = <T>(module: string, event: string, listener: (payload: T) => void) =>
  hasNativeModule(module) ? listen(module, event, listener) : () => {};
