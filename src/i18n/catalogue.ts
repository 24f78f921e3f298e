import type { en } from './en/en';
import type { unlisted } from './en/unlisted';

/** The form of what English holds, with any wording: lists keep their number of fragments, maps their keys. */
type Wording<T> = T extends string ? string : { -readonly [K in keyof T]: Wording<T[K]> };

/** Some languages break these sentences into fewer or more pieces. */
type FreelyBroken =
  | 'openBluetooth'
  | 'SCREEN_SELECTION_ALERTS'
  | 'step2Label1'
  | 'STORED IN MY WATCH'
  | 'tarvelTutorial1'
  | 'tenWatchTip'
  | 'toggleUseAlert'
  | 'unpairAlert';

export type StringCatalogue = Omit<Wording<typeof en>, FreelyBroken | 'contentLabels'> &
  Record<FreelyBroken, string[]> & { contentLabels: string | string[] };

type Part<T> = T extends string | unknown[] ? T : { [K in keyof T]?: Part<T[K]> };

/** What a language other than English may hold: all or some of the texts, in the form that they have in English. */
export type Translation = Part<StringCatalogue>;

/** What the file of a language brings: its catalogue, and beside it the texts that belong to none. */
export interface Language {
  catalogue: Translation;
  unlisted: Partial<typeof unlisted>;
}

type Texts = StringCatalogue & typeof unlisted;

type KeyOf<T> = {
  [K in keyof T & string]: T[K] extends string | unknown[] ? K : K | `${K}.${KeyOf<T[K]>}`;
}[keyof T & string];

/** A key, with a dot before each key of a nested map. */
export type TextKey = KeyOf<Texts>;

export type TextAt<K extends string, T = Texts> = K extends keyof T
  ? T[K]
  : K extends `${infer Map extends keyof T & string}.${infer Rest}`
    ? TextAt<Rest, T[Map]>
    : never;
