/** A browser has no such setting. */
export const fixTextSizes = (): void => {};
