import { afterEach, beforeEach } from 'vitest';
import { newPhone } from './phone';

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
  const { cleanup } = await import('@testing-library/react');
  afterEach(cleanup);
}

newPhone();
beforeEach(() => {
  newPhone();
});
