import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { NoDisturbProtocol } from './NoDisturbProtocol';

const PROTOCOL = 'INoDisturbProtocol';

export const getNoDisturb = canActive(
  quietly(async () => storeSetting('noDisturb', await NoDisturbProtocol.getNoDisturb())),
  PROTOCOL,
  true,
);

export const setNoDisturb = canActive(
  quietly(async (value: WatchSettings['noDisturb']) => {
    await NoDisturbProtocol.setNoDisturb(value.isEnabled, value.startMin, value.endMin);
    storeSetting('noDisturb', value);
  }),
  PROTOCOL,
  true,
);
