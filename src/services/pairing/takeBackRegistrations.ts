import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import { deletePairedDevice, getPairedDevices } from '@/device/pairing/pairingService';
import { registeredDevices } from '@/device/pairing/registeredDevices';

const keyOf = (account: string) => `${account}:unfinishedPairings`;
const noted = (account: string) => AppConfig.getValue<string[]>(keyOf(account), []);

/** A new watch is registered before its first update. It is noted by name, since one that is gone tells its id no more. */
export async function noteUnfinished(account: string, name: string): Promise<void> {
  await AppConfig.saveValue(keyOf(account), [...new Set([...(await noted(account)), name])]);
}

/** Has the service forget the devices whose pairing came to nothing. What it can't be told now stays noted. */
export const takeBackRegistrations =
  (): StoreOperation<Promise<void>> => async (_dispatch, getState) => {
    const account = getState().account.account_id;
    const names = await noted(account);
    if (names.length === 0) return;
    const answer = await getPairedDevices(account, false);
    if (answer.code !== 200) return;
    for (const { serialNumber, deviceName } of registeredDevices(answer)) {
      // It may have been paired before, or be so by now.
      const { device, deviceStorage } = getState().local;
      const isKept = [device, ...deviceStorage].some(({ name }) => name === deviceName);
      if (isKept || !names.includes(deviceName)) continue;
      const { code } = await deletePairedDevice(account, serialNumber, false);
      if (code !== 204 && code !== 404) return;
    }
    const notedSince = (await noted(account)).filter((name) => !names.includes(name));
    await AppConfig.saveValue(keyOf(account), notedSince);
  };
