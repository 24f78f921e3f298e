/*
 * Keeps the stored 'powerOffMode' setting in step with the watch, whether the mode is read or
 * written.
 */
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { PowerOffModeProtocol } from './PowerOffModeProtocol';

const PROTOCOL = 'IPowerOffModeProtocol';

export const getPowerOffMode = canActive(
  quietly(async () =>
    storeSetting('powerOffMode', { mode: await PowerOffModeProtocol.getPowerOffMode() }),
  ),
  PROTOCOL,
  true,
);

export const setPowerOffMode = canActive(
  quietly(async ({ mode }: WatchSettings['powerOffMode']) => {
    await PowerOffModeProtocol.setPowerOffMode(mode);
    // Runs once the watch has taken the mode; if the call above rejects, the stored value stays.
    storeSetting('powerOffMode', { mode });
  }),
  PROTOCOL,
  true,
);
