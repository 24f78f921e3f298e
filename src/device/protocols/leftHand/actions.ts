/*
 * Keeps the stored left hand setting in step with the watch, and tells the caller whether a change
 * succeeded.
 */
import { PRIORITY_HIGH } from '@/app/calls/queue';
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { LeftHandProtocol } from './LeftHandProtocol';

const PROTOCOL = 'ILeftHandProtocol';

export const getLeftHandConfig = canActive(
  quietly(async () =>
    storeSetting('leftHand', { isEnable: await LeftHandProtocol.getEnableLeftHand() }),
  ),
  PROTOCOL,
  true,
);

/** True when the watch took it. */
export const setLeftHandConfig = canActive(async (value: WatchSettings['leftHand']) => {
  // Caught here instead of with `quietly`, as the caller needs the outcome. The setting is stored
  // only after the watch has taken it.
  try {
    await LeftHandProtocol.enableLeftHand(value.isEnable, PRIORITY_HIGH);
    storeSetting('leftHand', value);
    return true;
  } catch {
    return false;
  }
}, PROTOCOL);
