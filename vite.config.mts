import { fileURLToPath } from 'node:url';
import react from '@vitejs/plugin-react';
import { defineConfig } from 'vite';
import { asBrowser, constants } from './scripts/asBrowser.mts';
import { pictureAddresses } from './scripts/pictures/addresses.mts';
import { reactOnce } from './scripts/reactOnce.mts';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** The simulator: a page with the phone's frame, and the app that runs inside the frame. */
export default defineConfig({
  root: here('./sim'),
  cacheDir: here('./node_modules/.vite'),
  plugins: [pictureAddresses(), reactOnce(), react()],
  define: constants,
  resolve: asBrowser,
  optimizeDeps: {
    rolldownOptions: {
      resolve: { extensions: asBrowser.extensions },
      shimMissingExports: true,
    },
  },
  server: { fs: { allow: [here('.')] } },
  build: {
    outDir: here('./build/page'),
    emptyOutDir: false,
    assetsInlineLimit: 0,
    chunkSizeWarningLimit: 2000,
    rolldownOptions: {
      // Expo's core brings its sources, whose declarations of types read like exports.
      shimMissingExports: true,
      // Left alone, the watch's home is cut into thirty files, one for each piece that another page shares.
      output: {
        codeSplitting: {
          groups: [
            { name: 'start', tags: ['$initial'], priority: 1 },
            { name: 'home', test: /MainTabs[\\/]Main\.tsx$/ },
          ],
        },
      },
    },
  },
});
