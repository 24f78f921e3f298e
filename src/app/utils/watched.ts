/** A value outside the store, in the form that `useSyncExternalStore` reads: a change is drawn at once, not a frame later. */
export function watched<Value>(value: Value) {
  const listeners = new Set<() => void>();
  return {
    get: (): Value => value,

    set(next: Value): void {
      value = next;
      for (const listener of listeners) listener();
    },

    watch(listener: () => void): () => void {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
