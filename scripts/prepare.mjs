import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const project = fileURLToPath(new URL('..', import.meta.url));

/** Ends the command with one line that says what to do. */
export function stop(line) {
  console.error(line);
  process.exit(1);
}

/** Makes sure that the right Node runs this and that every package of the lock file is installed. */
export function prepare() {
  const major = Number(process.versions.node.split('.')[0]);
  if (major < 20) stop(`Rivanta needs Node 20 or later; this is ${process.versions.node}.`);

  const lock = createHash('sha256').update(readFileSync(join(project, 'package-lock.json')));
  const wanted = lock.digest('hex');
  const note = join(project, 'node_modules', '.installed');
  if (existsSync(note) && readFileSync(note, 'utf8') === wanted) return;

  console.log('Installing packages (about a minute, only after a change of them) …');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  // What is there already is kept and completed.
  const install = existsSync(join(project, 'node_modules')) ? 'install' : 'ci';
  const { status, stderr } = spawnSync(
    npm,
    [install, '--no-fund', '--no-audit', '--loglevel=error'],
    {
      cwd: project,
      stdio: ['ignore', 'inherit', 'pipe'],
      encoding: 'utf8',
      shell: process.platform === 'win32',
    },
  );
  if (status !== 0) {
    const reason = stderr?.split('\n').find((line) => /error/i.test(line)) ?? 'npm is missing';
    stop(`The packages could not be installed: ${reason.replace(/^npm (error|ERR!) ?/, '')}`);
  }
  writeFileSync(note, wanted);
}
