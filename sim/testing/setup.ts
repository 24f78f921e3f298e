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
  // Without a bundler the animation library finds no other way to style an element.
  Object.assign(HTMLElement.prototype, { setNativeProps() {} });
  const { cleanup } = await import('@testing-library/react');
  afterEach(cleanup);
}

newPhone();
beforeEach(() => {
  newPhone();
});
