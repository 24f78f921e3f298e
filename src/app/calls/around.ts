type Run = () => unknown;

/**
 * Makes a method decorator of a function that stands between the callers and the operation. Of several on one
 * operation, the first listed is the outermost.
 */
export const around =
  (build: (owner: string, operation: string) => (run: Run, args: unknown[]) => unknown) =>
  <Method>(target: object, name: string, descriptor: TypedPropertyDescriptor<Method>): void => {
    const method = descriptor.value as (...args: unknown[]) => unknown;
    const call = build(ownerName(target), name);
    descriptor.value = function (this: unknown, ...args: unknown[]) {
      return call(() => method.apply(this, args), args);
    } as Method;
  };

/** Built apps shorten the names of classes, so wrappers say theirs. */
function ownerName(target: object): string {
  const { displayName } = target as { displayName?: () => string };
  return displayName ? displayName() : target.constructor.name;
}

export const isPromise = (value: unknown): value is Promise<unknown> =>
  typeof (value as Promise<unknown> | undefined)?.then === 'function';
