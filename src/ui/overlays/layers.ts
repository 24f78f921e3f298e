import type { ReactNode } from 'react';

interface Layer {
  key: number;
  element: ReactNode;
  /** False while it fades away: what lies below can be used again. */
  open: boolean;
}

/** A pile of elements, the lowest first, that tells whoever draws it of every change. */
function createPile() {
  let shown: readonly Layer[] = [];
  let lastKey = 0;
  const watchers = new Set<() => void>();
  const show = (next: readonly Layer[]) => {
    shown = next;
    for (const watcher of [...watchers]) watcher();
  };
  return {
    shown: () => shown,

    watch(watcher: () => void): () => void {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },

    /** Lays an element over all the others; answers its key. */
    add(element: ReactNode, open = true): number {
      lastKey += 1;
      show([...shown, { key: lastKey, element, open }]);
      return lastKey;
    },

    /** Draws another element in the place of the one with that key. */
    replace(key: number, element: ReactNode, open: boolean): void {
      show(shown.map((layer) => (layer.key === key ? { key, element, open } : layer)));
    },

    remove(key: number): void {
      if (shown.some((layer) => layer.key === key))
        show(shown.filter((layer) => layer.key !== key));
    },
  };
}

/** What lies above all screens. */
export const layers = createPile();

/** The short messages above even that. */
export const toasts = createPile();
