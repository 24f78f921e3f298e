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

export const setLeftHandConfig = canActive(
  quietly(async (value: WatchSettings['leftHand']) => {
    await LeftHandProtocol.enableLeftHand(value.isEnable, PRIORITY_HIGH);
    storeSetting('leftHand', value);
  }),
  PROTOCOL,
);
