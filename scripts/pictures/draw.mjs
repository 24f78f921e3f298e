/*
 * Merges the picture sets into one table from name to size and drawing function, then writes an
 * SVG for each entry. The same table then serves as the list of what may stay, so dropping an
 * entry from its set deletes its file on the next run.
 */
import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { fileURLToPath } from 'node:url';
import { Picture } from './kit/svg.mjs';
import { backgrounds } from './sets/backgrounds.mjs';
import { designer } from './sets/designer.mjs';
import { devices } from './sets/devices.mjs';
import { earbuds } from './sets/earbuds.mjs';
import { guides } from './sets/guides.mjs';
import { home } from './sets/home.mjs';
import { invitation } from './sets/invitation.mjs';
import { login } from './sets/login.mjs';
import { menu } from './sets/menu.mjs';
import { pairing } from './sets/pairing.mjs';
import { presets } from './sets/presets.mjs';
import { scalePictures } from './sets/scale.mjs';
import { scaleViews } from './sets/scaleScreens.mjs';
import { settings } from './sets/settings.mjs';

/** Draws every picture of the app into static/ and clears away those that no set names any more. */

const folder = fileURLToPath(new URL('../../static/', import.meta.url));
/**
 * Where two sets share a name, the later one wins.
 */
const pictures = {
  ...devices,
  ...login,
  ...backgrounds,
  ...menu,
  ...home,
  ...pairing,
  ...earbuds,
  ...guides,
  ...scalePictures,
  ...scaleViews,
  ...invitation,
  ...settings,
  ...presets,
  ...designer,
};

for (const [name, { width, height, draw }] of Object.entries(pictures)) {
  const file = join(folder, `${name}.svg`);
  const art = new Picture(width, height);
  mkdirSync(dirname(file), { recursive: true });
  // `draw` runs first, as the argument, and registers its gradients and clips in `art`; `file`
  // then writes them out.
  writeFileSync(file, art.file(draw(art)));
}

// Only SVG files are removed; others in the folder stay. Separators are unified because the names
// in the table use forward slashes.
for (const file of readdirSync(folder, { recursive: true })) {
  const name = file.replaceAll('\\', '/').replace(/\.svg$/, '');
  if (file.endsWith('.svg') && !(name in pictures)) rmSync(join(folder, file));
}
console.log(`${Object.keys(pictures).length} pictures in static/`);
