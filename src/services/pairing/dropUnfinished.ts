import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { informationOf } from '@/device/pairing/pairDeviceAction';
import { deletePairedDevice } from '@/device/pairing/pairingService';
import { registeredId } from './registeredId';

/** Ends a pairing that got as far as a link: neither the phone nor the service knows the device afterwards. */
export const dropUnfinished =
  (reason: string): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { account, local } = getState();
    const id = registeredId(local.device, informationOf(local));
    const wasPaired = local.deviceStorage.some((paired) => paired.id === id);
    await ble.unPair(reason);
    // Nobody waits for this: without the service, the device was never registered.
    if (id && !wasPaired) deletePairedDevice(account.account_id, id, false).catch(() => {});
  };
