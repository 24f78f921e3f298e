import { spawn } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import './needsNode.mjs';

export const project = fileURLToPath(new URL('..', import.meta.url));

const isWindows = process.platform === 'win32';

/** Ends the command with one line that says what to do. */
export function stop(line) {
  console.error(line);
  process.exit(1);
}

/** Says every ten percent how many of the packages are in place. */
function sayHowFar(lock) {
  const packages = Object.entries(JSON.parse(lock).packages);
  const files = packages
    .filter(([path, { optional }]) => path && !optional)
    .map(([path]) => join(project, path, 'package.json'));
  let said = 0;
  const look = () => {
    const tenths = Math.floor((10 * files.filter(existsSync).length) / files.length);
    if (tenths > said && tenths < 10) console.log(`${tenths}0 %`);
    said = Math.max(said, tenths);
  };
  return setInterval(look, 1000);
}

/** What npm says beside its codes. */
const reasonIn = (printed) =>
  printed
    .split('\n')
    .map((line) => /^npm (?:error|ERR!) (?!code|errno|syscall|path|dest)(.+)/.exec(line)?.[1])
    .find(Boolean) ?? 'npm gave no reason';

/** Answers why it failed, if it did. */
function install() {
  // What is there already is kept and completed.
  const how = existsSync(join(project, 'node_modules')) ? 'install' : 'ci';
  const npm = spawn(
    isWindows ? 'npm.cmd' : 'npm',
    [how, '--no-fund', '--no-audit', '--loglevel=error'],
    { cwd: project, stdio: ['ignore', 'ignore', 'pipe'], shell: isWindows },
  );
  let printed = '';
  npm.stderr.on('data', (text) => (printed += text));
  return new Promise((resolve) => {
    npm.on('error', () => resolve('npm is missing'));
    npm.on('close', (code) => resolve(code === 0 ? undefined : reasonIn(printed)));
  });
}

/** Makes sure that every package of the lock file is installed. */
export async function prepare() {
  const lock = readFileSync(join(project, 'package-lock.json'), 'utf8');
  const wanted = createHash('sha256').update(lock).digest('hex');
  const note = join(project, 'node_modules', '.installed');
  if (existsSync(note) && readFileSync(note, 'utf8') === wanted) return;

  console.log('Installing packages (about a minute, only after a change of them) …');
  const progress = sayHowFar(lock);
  const failure = await install();
  clearInterval(progress);
  if (failure) stop(`The packages could not be installed: ${failure}`);
  writeFileSync(note, wanted);
}
