import type { en } from './en/en';

/** A text, a list with its exact number of fragments, or a map of them: what English holds, with any wording. */
type Wording<T> = T extends string ? string : { -readonly [K in keyof T]: Wording<T[K]> };

export type StringCatalogue = Wording<typeof en>;

type Step = string | readonly unknown[];
type PathsOf<T> = {
  [K in keyof T & string]: T[K] extends Step ? K : K | `${K}.${PathsOf<T[K]>}`;
}[keyof T & string];

/** A key, or keys of nested maps with a dot between them. */
export type TextKey = PathsOf<StringCatalogue>;

export type TextAt<P extends string, T = StringCatalogue> = P extends keyof T
  ? T[P]
  : P extends `${infer Head}.${infer Rest}`
    ? Head extends keyof T
      ? TextAt<Rest, T[Head]>
      : never
    : never;
