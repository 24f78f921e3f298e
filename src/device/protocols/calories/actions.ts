import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getCaloriesConfig = notBuilt<() => Promise<void>>('getCaloriesConfig');
export const setCaloriesConfig =
  notBuilt<(value: WatchSettings['calories']) => Promise<void>>('setCaloriesConfig');
