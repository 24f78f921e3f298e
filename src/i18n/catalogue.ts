import type { en } from './en/en';
import type { unlisted } from './en/unlisted';

/** The form of what English holds, with any wording: lists keep their number of fragments, maps their keys. */
type Wording<T> = T extends string ? string : { -readonly [K in keyof T]: Wording<T[K]> };

export type StringCatalogue = Wording<typeof en>;

type Part<T> = T extends string | unknown[] ? T : { [K in keyof T]?: Part<T[K]> };

/** What a language other than English may hold: all or some of the texts, in the form that they have in English. */
export type Translation = Part<StringCatalogue>;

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
