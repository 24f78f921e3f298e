import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import {
  addNewDevice,
  deletePairedDevice,
  getPairedDevices,
} from '@/device/pairing/pairingService';
import { registeredDevices } from '@/device/pairing/registeredDevices';
import { dropOutcome, type Outcome } from '@/device/pairing/unsettled';

/**
 * Has the service know the devices that were paired without it, and forget those whose pairing came to nothing: a new
 * watch is registered before its first update. Answers whether it agrees with all of them.
 */
export const settleRegistrations = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id: account, pairings = {} } = getState().account;
    const answer = await getPairedDevices(account, false);
    if (answer.code !== 200) return false;
    const registered = registeredDevices(answer);

    const settle = async (name: string, outcome: Outcome): Promise<boolean> => {
      const known = registered.find(({ deviceName }) => deviceName === name);
      if (outcome !== 'dropped')
        return !!known || (await addNewDevice(account, outcome)).code === 204;
      const { device, deviceStorage } = getState().local;
      if (!known || deviceStorage.some((paired) => paired.name === name)) return true;
      // It is being paired anew.
      if (device.name === name) return false;
      const { code } = await deletePairedDevice(account, known.serialNumber, false);
      return code === 204 || code === 404;
    };
    for (const [name, outcome] of Object.entries(pairings))
      if (await settle(name, outcome)) dispatch(dropOutcome(name, outcome));
    return Object.keys(getState().account.pairings ?? {}).length === 0;
  });
