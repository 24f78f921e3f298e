/** A native module as its callers see it: every operation answers later. */
export type Native<T> = {
  [Operation in keyof T]: T[Operation] extends (...args: infer Args) => infer Answer
    ? (...args: Args) => Promise<Awaited<Answer>>
    : never;
};

/** A record whose every member calls the operation of that name. */
export function byName<T extends object>(
  run: (operation: string, args: unknown[]) => unknown,
): Native<T> {
  return new Proxy({} as Native<T>, {
    get: (_, operation) =>
      // An awaited value is asked for `then`, which no module has.
      typeof operation === 'symbol' || operation === 'then'
        ? undefined
        : async (...args: unknown[]) => run(operation, args),
  });
}
