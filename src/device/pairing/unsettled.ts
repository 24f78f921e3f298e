import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { pairDeviceAction } from './pairDeviceAction';
import { getPairedDevices } from './pairingService';
import { registeredDevices } from './registeredDevices';

export type Outcome = 'paired' | 'dropped';

const keyOf = (account: string) => `${account}:unsettledPairings`;

/** How pairings ended, until the service agrees. By name, since a watch that is gone tells its id no more. */
export const notedOutcomes = (account: string) =>
  AppConfig.getValue<Record<string, Outcome>>(keyOf(account), {});

export async function noteOutcome(account: string, name: string, outcome: Outcome): Promise<void> {
  await AppConfig.saveValue(keyOf(account), { ...(await notedOutcomes(account)), [name]: outcome });
}

/** Unless a later pairing has ended in another way. */
export async function dropOutcome(account: string, name: string, outcome: Outcome): Promise<void> {
  const { [name]: latest, ...others } = await notedOutcomes(account);
  if (latest === outcome) await AppConfig.saveValue(keyOf(account), others);
}

/**
 * Registers a device whose pairing isn't done yet, and counts that as dropped until it is. Only one that the account is
 * known to lack: a registration from before must never be taken back.
 */
export const registerForNow =
  (device: Partial<WearableDevice>): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const account = getState().account.account_id;
    const answer = await getPairedDevices(account, false);
    const isKnown = registeredDevices(answer).some(({ deviceName }) => deviceName === device.name);
    if (answer.code !== 200 || isKnown || !device.name) return;
    await noteOutcome(account, device.name, 'dropped');
    await dispatch(pairDeviceAction(device));
  };
