import type { Language, TextAt, TextKey } from './catalogue';
import { en } from './en/en';
import { noText, unlisted } from './en/unlisted';
import { languages, phoneLanguage } from './languages';

let locale = 'en';
let chosen: Language | undefined;
let cityIds: Map<string, string> | undefined;

function find(texts: object | undefined, key: string): unknown {
  let found: unknown = texts;
  for (const step of key.split('.')) {
    if (typeof found !== 'object' || found === null || !Object.hasOwn(found, step))
      return undefined;
    found = (found as Record<string, unknown>)[step];
  }
  return found;
}

/** The texts of the app. Ask while drawing, never while a module loads: the language is chosen at the start. */
export const i18n = {
  /** A text, a list or a map as the chosen language holds it; English where that has none. */
  t<K extends TextKey>(key: K): TextAt<K> {
    const own = find(chosen?.catalogue, key) ?? find(chosen?.unlisted, key);
    return (own ?? find(en, key) ?? find(unlisted, key) ?? noText) as TextAt<K>;
  },

  /** The language that was chosen at the start. */
  get locale(): string {
    return locale;
  },

  /** The ids of the cities by name: a watch only knows the name of its second city. */
  get timezone(): ReadonlyMap<string, string> {
    cityIds ??= new Map([...en.cities, ...i18n.t('cities')].map(({ city, id }) => [city, id]));
    return cityIds;
  },
};

/**
 * Chooses the language by the phone's preferred ones and loads it. The first screen waits for this; a change of the
 * phone's language shows at the next start.
 */
export async function prepareTexts(): Promise<void> {
  locale = phoneLanguage();
  cityIds = undefined;
  try {
    chosen = await languages[locale]?.();
  } catch {
    // A browser may fail to fetch the file, and the app is better in English than not there.
    locale = 'en';
    chosen = undefined;
  }
}
