import type { WatchSettings } from '@/app/store/types/cache';
import { notBuilt } from '../../notBuilt';

export const getWristFlickConfig = notBuilt<() => Promise<void>>('getWristFlickConfig');
export const setWristFlickConfig =
  notBuilt<(value: WatchSettings['wristFlick']) => Promise<void>>('setWristFlickConfig');
export const wristFlickMonitor = notBuilt<() => Promise<void>>('wristFlickMonitor');
