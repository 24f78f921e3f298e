import { walkBundles } from '../scripts/phoneBundles.mjs';

/** As counted before the pages of the summaries, settings, reminders, faces, earbuds and scale came. */
const base = {
  'android, signed out': 2690,
  'ios, signed out': 2691,
  'android, signed in': 2804,
  'ios, signed in': 2800,
};
const GROWTH = 1.15;

/** How many modules of the phone's own bundle have run when the first page shows. */
export function measure() {
  const { stdout } = walkBundles(['android', 'ios'], ['flows/start.ts'], 'pipe');
  return Object.entries(base).map(([start, before]) => {
    const name = `Modules run at the first page, ${start}`;
    const value = Number(RegExp(`${name}: (\\d+)`).exec(stdout)?.[1]);
    const target = Math.floor(before * GROWTH);
    return { name: name.replace('M', 'm'), value, target, ok: value <= target };
  });
}
