import { relative } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const folder = fileURLToPath(new URL('../../static/', import.meta.url));
const pictureImport = /^import (\w+) from '@\/static\/([^']+\.svg)';$/gm;

/**
 * Each imported picture would be a module of its own: hundreds of requests when the simulator
 * starts, and seconds in every test. Their addresses are all that the app needs. A build finds that out by itself.
 */
export const pictureAddresses = (): Plugin => ({
  name: 'picture-addresses',
  enforce: 'pre',
  apply: 'serve',
  transform(code, id) {
    if (!code.includes("'@/static/")) return undefined;
    const toFolder = relative(fileURLToPath(new URL('.', `file://${id}`)), folder);
    const plain = code.replace(
      pictureImport,
      (_, name: string, file: string) =>
        `const ${name} = new URL('${toFolder}/${file}', import.meta.url).href;`,
    );
    return { code: plain, map: null };
  },
});
