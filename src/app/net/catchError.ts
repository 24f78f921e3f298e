/** The operation for callers who use no result: whatever it throws while it runs is dropped. */
export const catchError = <This, Args extends unknown[]>(
  operation: (this: This, ...args: Args) => unknown,
) =>
  function (this: This, ...args: Args): void {
    try {
      operation.apply(this, args);
    } catch {
      // Nobody waits for it.
    }
  };
