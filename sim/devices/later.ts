const own = globalThis.setTimeout;

/** The page's own timers, or a test's clock; never those that the app may have put in their place. */
const timer = () => ('clock' in globalThis.setTimeout ? globalThis.setTimeout : own);

/** Waits so many ms. Less than one is no wait. */
export const later = (ms: number): Promise<void> =>
  ms < 1 ? Promise.resolve() : new Promise((resolve) => void timer()(resolve, ms));
