import { afterEach, beforeEach, vi } from 'vitest';
import './followWork';
import { finishWork } from './atRest';
import { newPhone } from './phone';
import { beginTestTime } from './testTime';

/** Only a test that fails waits this long for what it needs, and a busy machine fails none. */
const PATIENCE = 60_000;

// Wherever they are run, the tests of a file begin at the same hour.
process.env.TZ = 'UTC';
beginTestTime();

const { waitFor, waitUntil } = vi;
vi.waitFor = (check, how) =>
  waitFor(check, { ...(typeof how === 'object' && how), timeout: PATIENCE });
vi.waitUntil = (check, how) =>
  waitUntil(check, { ...(typeof how === 'object' && how), timeout: PATIENCE });

// The first of these hooks runs last.
afterEach(finishWork);

class NoResizes {
  observe() {}
  unobserve() {}
  disconnect() {}
}
globalThis.ResizeObserver ??= NoResizes;

if (typeof document !== 'undefined') {
  Object.defineProperties(document.documentElement, {
    clientWidth: { value: 375, configurable: true },
    clientHeight: { value: 667, configurable: true },
  });
  window.matchMedia ??= () =>
    ({ matches: false, addEventListener() {}, removeEventListener() {} }) as never;
  // Without a bundler the animation library finds no other way to style an element.
  Object.assign(HTMLElement.prototype, { setNativeProps() {} });
  const { cleanup, configure } = await import('@testing-library/react');
  configure({ asyncUtilTimeout: PATIENCE });
  afterEach(cleanup);
}

newPhone();
beforeEach(() => {
  newPhone();
});
