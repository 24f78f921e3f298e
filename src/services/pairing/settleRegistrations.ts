import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { deletePairedDevice, getPairedDevices } from '@/device/pairing/pairingService';
import { registeredDevices } from '@/device/pairing/registeredDevices';

type Outcome = 'paired' | 'dropped';

const keyOf = (account: string) => `${account}:unsettledPairings`;
const noted = (account: string) => AppConfig.getValue<Record<string, Outcome>>(keyOf(account), {});

/** Keeps how a pairing ended until the service agrees. By name, since a watch that is gone tells its id no more. */
export async function noteOutcome(account: string, name: string, outcome: Outcome): Promise<void> {
  await AppConfig.saveValue(keyOf(account), { ...(await noted(account)), [name]: outcome });
}

/**
 * Has the service forget the devices whose pairing came to nothing: a new watch is registered before its first update.
 * One that was paired without the service is registered by its next sync. What can't be settled now stays noted.
 */
export const settleRegistrations =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const account = getState().account.account_id;
    const outcomes = Object.entries(await noted(account));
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
    for (const [name, outcome] of outcomes) {
      if (!(await settle(name, outcome))) continue;
      const { [name]: latest, ...others } = await noted(account);
      if (latest === outcome) await AppConfig.saveValue(keyOf(account), others);
    }
  };
