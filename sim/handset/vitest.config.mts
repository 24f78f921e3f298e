import { fileURLToPath } from 'node:url';
import { defineConfig } from 'vitest/config';
import { asBrowser } from '../../scripts/asBrowser.mts';
import { pictureAddresses } from '../../scripts/pictures/addresses.mts';

export default defineConfig({
  root: fileURLToPath(new URL('../..', import.meta.url)),
  plugins: [pictureAddresses()],
  resolve: { alias: asBrowser.alias },
  test: {
    include: ['sim/handset/flows/*.ts'],
    env: { TZ: 'UTC' },
    expect: { poll: { timeout: 40_000 } },
    testTimeout: 180_000,
    reporters: 'verbose',
  },
});
