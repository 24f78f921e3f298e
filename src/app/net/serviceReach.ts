let isAway = false;
const listeners = new Set<() => void>();

/** Whether the maker's service was out of reach for the last request: a phone may have a network that leads nowhere. */
export const serviceReach = {
  isAway: (): boolean => isAway,

  note(away: boolean): void {
    if (away === isAway) return;
    isAway = away;
    for (const listener of listeners) listener();
  },

  watch(listener: () => void): () => void {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
