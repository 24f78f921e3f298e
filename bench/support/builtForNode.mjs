import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build } from 'vite';
import { project } from '../../scripts/prepare.mjs';

/** Builds a TypeScript file of the bench with the app's code in it, as tests get that; answers what Node can run. */
export async function builtForNode(name) {
  const outDir = join(project, 'build/bench');
  await build({
    configFile: join(project, 'vitest.config.mts'),
    logLevel: 'error',
    build: {
      ssr: join(project, 'bench', `${name}.ts`),
      outDir,
      emptyOutDir: false,
      rolldownOptions: { output: { entryFileNames: `${name}.mjs` } },
    },
  });
  return pathToFileURL(join(outDir, `${name}.mjs`));
}
