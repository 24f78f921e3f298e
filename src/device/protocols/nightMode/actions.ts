import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getNightMode = notBuilt<() => Promise<void>>('getNightMode');
export const setNightMode =
  notBuilt<(value: WatchSettings['nightMode']) => Promise<void>>('setNightMode');
