/*
 * Asks the page anew at each call and gets the answer at once; the time zone alone comes from the
 * browser.
 */
import { ask } from './page';
import type { HostInfo, HostOS } from './phonePort';

export const hostOS = (): HostOS => ask('host', 'os');

export const hostInfo = (): HostInfo => ask('host', 'info');

export const locales = (): string[] => ask('host', 'locales');

export const timeZone = (): string => Intl.DateTimeFormat().resolvedOptions().timeZone;
