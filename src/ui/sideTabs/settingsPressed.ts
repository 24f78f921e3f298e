const listeners = new Set<() => void>();

/** The settings tab was pressed from another one: open shells go back a step. */
export const settingsPressed = {
  emit(): void {
    for (const listener of [...listeners]) listener();
  },

  listen(listener: () => void): () => void {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};
