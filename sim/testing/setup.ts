import { beforeEach } from 'vitest';
import { newPhone } from './phone';

class NoResizes {
  observe() {}
  unobserve() {}
  disconnect() {}
}
globalThis.ResizeObserver ??= NoResizes;

newPhone();
beforeEach(() => {
  newPhone();
});
