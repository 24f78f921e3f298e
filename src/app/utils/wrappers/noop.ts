export const noop = (): void => {};

// Named for others: unused here.
export const noopAny = (_anything?: unknown): void => {};
