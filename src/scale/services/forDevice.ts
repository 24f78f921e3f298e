import type { StoreOperation } from '@/app/store/types/RootState';
import type { DeviceNeeds } from '@/device/needs';
import { getPairedTarvels } from './client';

const later =
  <Args extends unknown[]>(load: () => Promise<(...args: Args) => StoreOperation<Promise<void>>>) =>
  (...args: Args): StoreOperation<Promise<void>> =>
  async (dispatch) =>
    dispatch((await load())(...args));

/** What the device layer asks of the scale and the bottle. Their code is read when somebody has one. */
export const forDevice = {
  getPairedTarvels,
  getCurrentDeviceAction: later(
    async () => (await import('./state/currentScale')).getCurrentDeviceAction,
  ),
  getStoredDeviceDetailsAction: later(
    async () => (await import('./state/currentScale')).getStoredDeviceDetailsAction,
  ),
  shouldSubscribeBottleTopic: later(
    async () => (await import('./bottle/shouldSubscribeBottleTopic')).shouldSubscribeBottleTopic,
  ),
} satisfies Partial<DeviceNeeds>;
