import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { deletePairedDevice, getPairedDevices } from '@/device/pairing/pairingService';
import { registeredDevices } from '@/device/pairing/registeredDevices';
import { dropOutcome, notedOutcomes, type Outcome } from '@/device/pairing/unsettled';

/**
 * Has the service forget the devices whose pairing came to nothing: a new watch is registered before its first update.
 * One that was paired without the service is registered by its next sync. What can't be settled now stays noted.
 */
export const settleRegistrations =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const account = getState().account.account_id;
    const outcomes = Object.entries(await notedOutcomes(account));
    if (outcomes.length === 0) return;
    const answer = await getPairedDevices(account, false);
    if (answer.code !== 200) return;
    const registered = registeredDevices(answer);

    const settle = async (name: string, outcome: Outcome): Promise<boolean> => {
      const { device, deviceStorage } = getState().local;
      const known = registered.find(({ deviceName }) => deviceName === name);
      if (deviceStorage.some((paired) => paired.name === name)) {
        if (!known) dispatch(AppActions.needPairAgain(true));
        return !!known;
      }
      if (!known || outcome === 'paired') return true;
      // It is being paired anew.
      if (device.name === name) return false;
      const { code } = await deletePairedDevice(account, known.serialNumber, false);
      return code === 204 || code === 404;
    };
    for (const [name, outcome] of outcomes)
      if (await settle(name, outcome)) await dropOutcome(account, name, outcome);
  };
