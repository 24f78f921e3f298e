import { byName, type Native } from './nativeModule';
import { call, listen } from './page';

export const nativeModule = <T extends object>(name: string): Native<T> =>
  byName<T>((operation, args) => call(name, operation, ...args));

export const onNativeEvent = <T>(
  module: string,
  event: string,
  listener: (payload: T) => void,
): (() => void) => listen(module, event, listener);
