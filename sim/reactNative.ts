import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';
import { StyleSheet as Sheet } from 'react-native-web';

type Styles = Record<string, ViewStyle | TextStyle | ImageStyle>;

/**
 * The framework makes rules of a page's styles while its code is read, for every page there is. Here each style waits
 * until something is drawn with it.
 */
function create<T extends Styles>(styles: T): T {
  const sheet = {} as T;
  for (const name of Object.keys(styles))
    Object.defineProperty(sheet, name, {
      enumerable: true,
      configurable: true,
      get: () => {
        const value = Sheet.create({ [name]: styles[name] as ViewStyle })[name];
        Object.defineProperty(sheet, name, { enumerable: true, value });
        return value;
      },
    });
  return sheet;
}

/** React Native as the app gets it in a browser. */
export * from 'react-native-web';
export const StyleSheet = { ...Sheet, create };
