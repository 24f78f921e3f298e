export const noop = (): void => {};

// An agreed name without a caller here.
export const noopAny = (_anything?: unknown): void => {};
