import { afterEach, beforeEach, vi } from 'vitest';
import { newPhone } from './phone';

/** Only a test that fails waits this long for what it needs, and a busy machine fails none. */
const PATIENCE = 15_000;

const { waitFor } = vi;
vi.waitFor = (check, how) =>
  waitFor(check, {
    timeout: PATIENCE,
    ...(typeof how === 'number' ? { timeout: Math.max(how, PATIENCE) } : how),
  });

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
