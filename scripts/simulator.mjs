import { createHash } from 'node:crypto';
import { createServer } from 'node:http';
import { existsSync, readFileSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { build, createServer as createViteServer } from 'vite';
import { project } from './prepare.mjs';

const config = join(project, 'vite.config.mts');
const pages = ['index.html', 'app.html', 'gallery.html', 'empty.html'];
const sources = [
  'src',
  'sim',
  'static',
  'scripts',
  'index.ts',
  'package-lock.json',
  'vite.config.mts',
];

/** Changes when any file that the page or the service is made of does. */
function fingerprint() {
  const hash = createHash('sha256');
  const read = (path) => {
    const { mtimeMs, size } = statSync(path);
    if (!statSync(path).isDirectory()) hash.update(`${path} ${mtimeMs} ${size}\n`);
    else for (const name of readdirSync(path).sort()) read(join(path, name));
  };
  for (const source of sources) read(join(project, source));
  return hash.digest('hex');
}

/** Builds the page and the simulated service, unless what was built last is of the same sources. */
export async function buildWhenChanged(say = () => {}) {
  const note = join(project, 'build', 'fingerprint');
  const now = fingerprint();
  if (existsSync(note) && readFileSync(note, 'utf8') === now) return;
  say('Building the app (a few seconds) …');
  rmSync(join(project, 'build/page'), { recursive: true, force: true });
  // Each for itself: pages that share their code are cut into a hundred small files.
  for (const page of pages)
    await build({
      configFile: config,
      logLevel: 'error',
      build: { rolldownOptions: { input: join(project, 'sim', page) } },
    });
  say('Building the simulated service …');
  await build({
    configFile: config,
    logLevel: 'error',
    build: {
      ssr: join(project, 'sim/server.ts'),
      outDir: join(project, 'build/server'),
      rolldownOptions: { input: undefined, output: { entryFileNames: 'server.mjs' } },
    },
  });
  writeFileSync(note, now);
}

async function built(say) {
  await buildWhenChanged(say);
  const { serveBoth, servePage } = await import(
    pathToFileURL(join(project, 'build/server/server.mjs')).href
  );
  return serveBoth(servePage(join(project, 'build/page')));
}

async function reloadingOnChange(server) {
  const vite = await createViteServer({
    configFile: config,
    logLevel: 'warn',
    server: { middlewareMode: true, ws: { server } },
  });
  const load = () => vite.ssrLoadModule('/server.ts');
  let service = await load();
  let answer = service.serveBoth(vite.middlewares);
  return async (request, response) => {
    // The same again, unless a file of the service has changed: then it begins anew.
    const now = await load().catch(() => service);
    if (now !== service) answer = now.serveBoth(vite.middlewares);
    service = now;
    answer(request, response);
  };
}

/** Opens the page and the simulated service at one address. Port 0 takes a free one. */
export async function openSimulator({ port = 0, reloading = false, say = () => {} } = {}) {
  // An idle connection stays: closing it could cross a request that is on its way.
  const server = createServer({ keepAliveTimeout: 0 });
  server.on('request', reloading ? await reloadingOnChange(server) : await built(say));
  await new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, 'localhost', resolve);
  });
  return { address: `http://localhost:${server.address().port}/`, close: () => server.close() };
}
