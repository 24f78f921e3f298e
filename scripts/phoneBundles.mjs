import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, statSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { project, stop } from './prepare.mjs';

const bin = (name) => join(project, 'node_modules', '.bin', name);

/** What the bundles are made of, as one text. */
function fingerprint() {
  const within = (folder) =>
    readdirSync(join(project, folder), { recursive: true }).map((name) => join(folder, name));
  const loose = ['index.ts', 'babel.config.js', 'metro.config.js', 'package-lock.json'];
  const hash = createHash('sha256');
  for (const name of [...loose, ...within('src'), ...within('static')].sort()) {
    const file = join(project, name);
    if (!/\.(test|web)\.tsx?$/.test(name) && statSync(file).isFile())
      hash.update(name).update(readFileSync(file));
  }
  return hash.digest('hex');
}

/** Has Metro make the release bundle as a script, unless the last one was made of the same sources. */
function exportScript(platform, wanted) {
  const folder = join(project, 'build', 'script', platform);
  const note = join(folder, 'made-of');
  if (existsSync(note) && readFileSync(note, 'utf8') === wanted) return;
  console.log(`Making the bundle for ${platform} …`);
  const how = ['--no-bytecode', '--no-minify', '--source-maps', '--output-dir', folder];
  const { status, stdout, stderr } = spawnSync(
    bin('expo'),
    ['export', '--platform', platform, ...how],
    { cwd: project, encoding: 'utf8' },
  );
  if (status !== 0) stop(`${stdout}${stderr}\nThe bundle for ${platform} could not be made.`);
  writeFileSync(note, wanted);
}

/** Walks the bundles of the platforms; the words are Vitest's. Answers how that ended. */
export function walkBundles(platforms, words, stdio = 'inherit') {
  const wanted = fingerprint();
  for (const platform of platforms) exportScript(platform, wanted);
  const config = ['--config', 'sim/handset/vitest.config.mts'];
  const env = { ...process.env, PHONE_PLATFORMS: platforms.join() };
  return spawnSync(bin('vitest'), ['run', ...config, ...words], { cwd: project, env, stdio });
}
