/*
 * Carries the resting calories switch between the watch and the stored settings. Reading stores
 * what the watch answers; setting stores the whole value, but only after the watch accepted its
 * isEnable.
 */
import type { WatchSettings } from '@/app/store/types/cache';
import { canActive } from '../../canActive';
import { quietly } from '../../quietly';
import { storeSetting } from '../../storeSetting';
import { CalorieTypeProtocol } from './CalorieTypeProtocol';

const PROTOCOL = 'ICalorieTypeProtocol';

export const getCaloriesConfig = canActive(
  quietly(async () =>
    storeSetting('calories', { isEnable: await CalorieTypeProtocol.getEnableRestingCalorie() }),
  ),
  PROTOCOL,
);

export const setCaloriesConfig = canActive(
  quietly(async (value: WatchSettings['calories']) => {
    await CalorieTypeProtocol.setEnableRestingCalorie(value.isEnable);
    storeSetting('calories', value);
  }),
  PROTOCOL,
  true,
);
