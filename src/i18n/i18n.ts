import type { StringCatalogue, TextAt, TextKey } from './catalogue';
import { en } from './en/en';

function find(catalogue: object, key: string): unknown {
  let found: unknown = catalogue;
  for (const step of key.split('.')) {
    if (typeof found !== 'object' || found === null || !Object.hasOwn(found, step))
      return undefined;
    found = (found as Record<string, unknown>)[step];
  }
  return found;
}

let chosen: Partial<StringCatalogue> = {};

/** The texts of the app. Ask while drawing, never while a module loads: the language is chosen at the start. */
export const i18n = {
  t<K extends TextKey>(key: K): TextAt<K> {
    return (find(chosen, key) ?? find(en, key)) as TextAt<K>;
  },
};
