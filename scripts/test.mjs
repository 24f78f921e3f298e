/*
 * Runs the project's checks as child processes and reports how many of them passed. The quick ones
 * start together, and the browser flows begin only when all of those have ended. Each run yields
 * true or false, and the final count is taken from these.
 */
import { spawn } from 'node:child_process';
import { join } from 'node:path';
import { prepare, project, stop } from './prepare.mjs';

await prepare();

/**
 * Loaded here because a static import would be evaluated before `prepare` has run.
 */
const { findBrowser } = await import('./findBrowser.mjs');
const browser = findBrowser();
if (!browser && process.env.CI === 'true')
  stop('No Chromium or Chrome on this machine: the flows cannot run.');

const bin = (name) => join(project, 'node_modules', '.bin', name);

/** The quick ones run side by side; the flows come last, alone, with the machine to themselves. */
const sideBySide = [
  ['formatting', bin('prettier'), ['--check', '--log-level=warn', '.']],
  ['lint', bin('eslint'), ['.', '--max-warnings=0']],
  ['types', bin('tsc'), ['--noEmit']],
  ['types, browser halves', bin('tsc'), ['--noEmit', '--project', 'tsconfig.browser.json']],
  ["host modules' document", process.execPath, ['scripts/hostModules.mjs', '--check']],
  ['unit and screen tests', bin('vitest'), ['run']],
];
const flows = ['flows in a browser', bin('playwright'), ['test']];

/**
 * A failing exit code resolves to false instead of rejecting, so `Promise.all` waits for the other
 * checks too and their failures can be counted.
 */
const run = ([name, command, args]) =>
  new Promise((resolve) => {
    const begun = Date.now();
    const child = spawn(command, args, { cwd: project });
    // Held back until the process closes, so that the output of checks running side by side
    // doesn't mix.
    let printed = '';
    child.stdout.on('data', (text) => (printed += text));
    child.stderr.on('data', (text) => (printed += text));
    child.on('close', (code) => {
      const seconds = ((Date.now() - begun) / 1000).toFixed(1);
      if (code !== 0 || name.includes('tests') || name.includes('flows'))
        console.log(printed.trim());
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds} s)`);
      resolve(code === 0);
    });
  });

const results = await Promise.all(sideBySide.map(run));
if (browser) results.push(await run(flows));
else console.log('not run: flows in a browser (no Chromium or Chrome found on this machine)');

const failed = results.filter((ok) => !ok).length;
if (failed) stop(`\n${failed} of ${results.length} checks failed.`);
console.log(`\nAll ${results.length} checks passed.`);
