import { ask } from './page';
import type { BuildSettings } from './phonePort';

export const buildSettings = (): BuildSettings => ask('host', 'settings');
