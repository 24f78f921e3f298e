/** How a language's catalogue differs from the English one. Each has a file in `differences/` that exports it. */
export interface HowItDiffers {
  /** How many keys it holds. */
  keys: number;
  /** Keys and dotted sub-keys that it lacks, between commas. */
  lacking: string;
  /** Keys with another number of fragments. */
  fragments?: Record<string, number>;
  /** Keys whose sentences are the English ones. */
  english?: string[];
  /** A letter of its script, where that is not the Latin one. */
  script?: RegExp;
}
