import { ask, page } from './page';
import type { BuildSettings, PhonePort } from './phonePort';

const read = new WeakMap<PhonePort, BuildSettings>();

/** They come with the build, so each phone is asked once. */
export function buildSettings(): BuildSettings {
  const phone = page();
  const settings = read.get(phone) ?? ask<BuildSettings>('host', 'settings');
  read.set(phone, settings);
  return settings;
}
