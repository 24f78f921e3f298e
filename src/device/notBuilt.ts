/** Stands in a function's place until it is written; a call fails and says which one. */
export const notBuilt = <Operation extends (...args: never[]) => Promise<unknown>>(
  name: string,
): Operation =>
  (async () => {
    throw new Error(`${name} is not built yet`);
  }) as unknown as Operation;
