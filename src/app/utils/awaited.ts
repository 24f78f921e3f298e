/**
 * A value that comes once, in the form that `useSyncExternalStore` reads: whoever waits for it is drawn as soon as it
 * is there, and not a frame later.
 */
export function awaited<Value>() {
  let value: Value | undefined;
  const listeners = new Set<() => void>();
  return {
    get: (): Value | undefined => value,

    /** The first one holds. */
    set(given: Value): void {
      value ??= given;
      for (const listener of listeners) listener();
    },

    watch(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
