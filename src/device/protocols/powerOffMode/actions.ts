import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getPowerOffMode = notBuilt<() => Promise<void>>('getPowerOffMode');
export const setPowerOffMode =
  notBuilt<(value: WatchSettings['powerOffMode']) => Promise<void>>('setPowerOffMode');
