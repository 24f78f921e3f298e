import { afterEach, beforeEach, vi } from 'vitest';
import { setClock } from '../phone/setClock';
import './followWork';
import { finishWork } from './atRest';
import { newPhone } from './phone';

/** Only a test that fails waits this long for what it needs, and a busy machine fails none. */
const PATIENCE = 60_000;

// Whenever and wherever they are run, the tests of a file begin on the same afternoon, far from the end of its hour.
process.env.TZ = 'UTC';
const ahead = Date.parse('2026-12-16T14:10:00Z') - Date.now();
setClock(globalThis, (time) => time + ahead);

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
