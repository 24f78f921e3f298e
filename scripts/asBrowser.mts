import { fileURLToPath } from 'node:url';

const here = (path: string) => fileURLToPath(new URL(path, import.meta.url));

/** How the phone's code is read in a browser: the browser halves of the ports come first. */
export const asBrowser = {
  alias: [
    { find: /^@\/static\//, replacement: here('../static/') },
    { find: /^@\//, replacement: here('../src/') },
    { find: /^react-native$/, replacement: here('../sim/reactNative.ts') },
    { find: /^expo$/, replacement: 'expo-modules-core' },
  ],
  extensions: [
    '.web.tsx',
    '.web.ts',
    '.web.jsx',
    '.web.js',
    '.tsx',
    '.ts',
    '.jsx',
    '.mjs',
    '.js',
    '.json',
  ],
  mainFields: ['module', 'main'],
  conditions: ['module', 'import', 'default'],
};

export const constants = {
  __DEV__: 'false',
  global: 'globalThis',
  'process.env.EXPO_OS': '"web"',
};
