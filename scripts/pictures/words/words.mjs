import { asian } from './asian.mjs';
import { european } from './european.mjs';

/**
 * The texts in pictures, by language. They say what the English ones say. A "|" is a place where a
 * line may break in languages that write without blanks.
 */
export const words = { ...european, ...asian };
