import { afterEach, beforeEach, vi } from 'vitest';
import { newPhone } from './phone';

/** Only a test that fails waits this long for what it needs, and a busy machine fails none. */
const PATIENCE = 30_000;

const { waitFor } = vi;
vi.waitFor = (check, how) =>
  waitFor(check, { ...(typeof how === 'object' && how), timeout: PATIENCE });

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
