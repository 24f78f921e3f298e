/*
 * Prepares the project, then walks the bundles of the platforms named as arguments, or of both.
 */
import { walkBundles } from './phoneBundles.mjs';
import { prepare } from './prepare.mjs';

await prepare();

const both = ['android', 'ios'];
const words = process.argv.slice(2);
const named = both.filter((platform) => words.includes(platform));
const others = words.filter((word) => !both.includes(word));
// A run ended by a signal has a null status and counts as failed.
process.exit(walkBundles(named.length > 0 ? named : both, others).status ?? 1);
