/*
 * Keeps the stored large text setting in step with the watch, on reading as on changing.
 */
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { LargeTextProtocol } from './LargeTextProtocol';

const PROTOCOL = 'ILargeTextProtocol';

export const getLargeTextConfig = canActive(
  quietly(async () =>
    storeSetting('largeText', { isEnable: await LargeTextProtocol.getLargeText() }),
  ),
  PROTOCOL,
);

export const setLargeTextConfig = canActive(
  quietly(async (value: WatchSettings['largeText']) => {
    await LargeTextProtocol.setLargeText(value.isEnable);
    // Comes after the watch's answer, so a failed call leaves the stored setting alone.
    storeSetting('largeText', value);
  }),
  PROTOCOL,
  true,
);
