export const noop = (): void => {};

export const noopAny = (_anything?: unknown): void => {};
