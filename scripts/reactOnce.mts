import { createRequire } from 'node:module';
import type { Plugin } from 'vite';

const PREFIX = '\0once:';
const packages = ['react', 'react/jsx-runtime'];

/**
 * React is CommonJS, and the bundler copies its exports anew for each of the hundreds of modules that import it, at every
 * start. With this they are copied once.
 */
export const reactOnce = (): Plugin => ({
  name: 'react-once',
  enforce: 'pre',
  apply: 'build',
  resolveId(id, importer, { kind }) {
    const isImported = kind === 'import-statement' && !importer?.startsWith(PREFIX);
    return isImported && packages.includes(id) ? PREFIX + id : undefined;
  },
  load(id) {
    if (!id.startsWith(PREFIX)) return undefined;
    const name = id.slice(PREFIX.length);
    const exported = Object.keys(createRequire(import.meta.url)(name) as object);
    return `import all from '${name}'; export default all; export const { ${exported.join()} } = all;`;
  },
});
