// An agreed name without a caller here.
/** Whether two lists hold the same elements in the same order. */
export const iEqualArrays = (first: readonly unknown[], second: readonly unknown[]): boolean =>
  first.length === second.length && first.every((element, i) => Object.is(element, second[i]));
