import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { ActivityTrackingProtocol } from './ActivityTrackingProtocol';

const PROTOCOL = 'IActivityTrackingProtocol';

export const getTrackingConfig = canActive(
  quietly(async () =>
    storeSetting('tracking', {
      isEnable: await ActivityTrackingProtocol.getEnableActivityTracking(),
    }),
  ),
  PROTOCOL,
);

export const setTrackingConfig = canActive(
  quietly(async (value: WatchSettings['tracking']) => {
    await ActivityTrackingProtocol.enableActivityTracking(value.isEnable);
    storeSetting('tracking', value);
  }),
  PROTOCOL,
  true,
);
