import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getNoDisturb = notBuilt<() => Promise<void>>('getNoDisturb');
export const setNoDisturb =
  notBuilt<(value: WatchSettings['noDisturb']) => Promise<void>>('setNoDisturb');
