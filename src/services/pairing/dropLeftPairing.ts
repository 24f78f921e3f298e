import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';

/** The app may have been closed in the middle of a pairing: it then stands with a device that nobody paired. */
export const dropLeftPairing = (): StoreOperation<Promise<void>> => async (_, getState) => {
  const { device, deviceStorage } = getState().local;
  const isLeft = device.name && !deviceStorage.some(({ name }) => name === device.name);
  if (isLeft) await ble.unPair('The app was closed during a pairing').catch(noop);
};
