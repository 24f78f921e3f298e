import { vi } from 'vitest';

// The app, and a test's clock, may put other timers in place of these.
const { setImmediate, setTimeout } = globalThis;

let begun = 0;
let ended = 0;
/** The releases of the answers that a test holds back, and of those of them that a request is waiting for. */
const held = new Set<() => void>();
const awaited = new Set<() => void>();

/** Work that `atRest` waits for. */
export function underWay<Result>(work: Promise<Result>): Promise<Result> {
  begun += 1;
  return work.finally(() => (ended += 1));
}

/** An answer that waits, in `until`, for its `release`. `atRest` doesn't wait for it meanwhile. */
export function holdAnswer() {
  let reach = () => {};
  let goOn = () => {};
  const reached = new Promise<void>((resolve) => (reach = resolve));
  const released = new Promise<void>((resolve) => (goOn = resolve));
  const release = () => {
    held.delete(release);
    awaited.delete(release);
    goOn();
  };
  const until = () => {
    if (held.has(release)) awaited.add(release);
    reach();
    return released;
  };
  held.add(release);
  return { until, reached, release };
}

/**
 * Until the app has every answer of the service and the devices and all the code that it asked for, and asks for nothing
 * more within so many ms. Its own longer timers aren't waited for. Each look is taken inside `around`.
 */
export async function atRest(
  ms = 1,
  around: (look: () => Promise<void>) => PromiseLike<void> = (look) => look(),
): Promise<void> {
  let before;
  do {
    before = ended;
    await around(async () => {
      // What follows at once on the last step has set its timers before this one is set.
      await new Promise((resolve) => setImmediate(resolve));
      await new Promise((resolve) => setTimeout(resolve, ms));
    });
    await around(vi.dynamicImportSettled);
  } while (ended !== before || begun - ended > awaited.size);
}

/** What a test has set going ends on its own phone and service, and not on those of the next. */
export async function finishWork(): Promise<void> {
  for (const release of held) release();
  if (begun > 0) await atRest();
}
