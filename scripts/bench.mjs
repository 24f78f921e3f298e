/*
 * Runs the measures in `bench` one after another against a single simulator, and ends in `stop` if
 * a target is missed. A file there takes part by exporting `measure`, whose rows are printed and
 * counted; an argument narrows the run to file names that contain it.
 */
import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { pathToFileURL } from 'node:url';
import { prepare, project, stop } from './prepare.mjs';

await prepare();

/**
 * Imported here because static imports would be evaluated before `prepare` has run.
 */
const { findBrowser } = await import('./findBrowser.mjs');
const { openSimulator } = await import('./simulator.mjs');
const browserPath = findBrowser();
if (!browserPath) stop('No Chromium or Chrome on this machine: nothing can be measured.');

/** Rows of one measure: what was measured, beside its target. One without a target is only told. */
function print(rows) {
  for (const { name, value, target, unit = '', ok = true } of rows) {
    const aim = target === undefined ? '' : `(at most ${target})`;
    console.log(`${ok ? 'ok    ' : 'MISSED'} ${name}: ${value}${unit && ` ${unit}`} ${aim}`);
  }
}

const { address, close } = await openSimulator({ say: console.log });
const only = process.argv[2];
const folder = join(project, 'bench');
let missed = 0;
try {
  for (const file of readdirSync(folder)
    .filter((name) => /\.mjs$/.test(name))
    .sort()) {
    if (only && !file.includes(only)) continue;
    const { measure } = await import(pathToFileURL(join(folder, file)).href);
    if (!measure) continue;
    const rows = await measure({ address, browserPath });
    print(rows);
    // A row without `ok` counts as met, as in `print`.
    missed += rows.filter(({ ok }) => ok === false).length;
  }
} finally {
  close();
}
if (missed > 0) stop(`\n${missed} target${missed > 1 ? 's' : ''} missed.`);
process.exit(0);
