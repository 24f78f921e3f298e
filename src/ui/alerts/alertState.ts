import { appEvents } from '@/app/events/appEvents';
import type { AlertOptions } from './AlertOptions';

/** One call of `alert`. */
export interface ShownAlert {
  key: number;
  options: AlertOptions;
}

let calls = 0;
let shown: ShownAlert | undefined;
const watchers = new Set<() => void>();

function show(next: ShownAlert | undefined): void {
  const gone = shown;
  shown = next;
  for (const watcher of [...watchers]) watcher();
  gone?.options.onClose?.();
}

/** The one alert card of the app. `AlertProvider` draws it. */
export const alertState = {
  shown: () => shown,

  watch(watcher: () => void): () => void {
    watchers.add(watcher);
    return () => watchers.delete(watcher);
  },

  /** Closes the card of that call, and no other that was opened since. */
  close(card: ShownAlert): void {
    if (shown === card) show(undefined);
  },
};

appEvents.listen('signedOut', () => {
  if (!shown?.options.saysWhySignedOut) show(undefined);
});

export interface AlertOperations {
  /** Shows the card; one that is shown already gives way, with no call but its `onClose`. */
  alert: (options?: AlertOptions) => void;
  closeAlert: () => void;
}

export const alertOperations: AlertOperations = {
  alert: (options = {}) => show({ key: (calls += 1), options }),
  closeAlert: () => show(undefined),
};
