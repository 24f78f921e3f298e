import type { RemindModeConfig } from '../../contract/settings';
import { notBuilt } from '../../notBuilt';

export const getSoundMode = notBuilt<() => Promise<RemindModeConfig | undefined>>('getSoundMode');
export const setSoundMode =
  notBuilt<(ring: boolean, vibration: boolean) => Promise<void>>('setSoundMode');
