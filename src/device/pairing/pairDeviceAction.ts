import { AppConstants } from '@/app/config/AppConstants';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { DeviceInformation, LocalState } from '@/app/store/types/local';
import type { PairingBody, WearableDevice } from '@/app/store/types/WearableDevice';
import { isOrynePremiumOnIos } from '@/app/utils/models/earbudsNames';
import { convertToProductNameByType } from '@/app/utils/models/modelNames';
import { deviceIdOf } from './deviceIdOf';
import { addNewDevice, getPairedDevices } from './pairingService';
import { registeredDevices } from './registeredDevices';
import { dropOutcome, noteOutcome } from './unsettled';

const { oryneProductNameForApi } = AppConstants;

/** Earbuds carry a part of their address in their name. */
const mapFirmwareName = (name: string): string =>
  name.toLowerCase().includes('oryne_') ? oryneProductNameForApi : name;

/** What the device last told of itself; empty before that. */
export const informationOf = ({ deviceInformation: stored }: LocalState): DeviceInformation =>
  'deviceInformation' in stored ? stored.deviceInformation : stored;

function addressOf({ macAddress = '' }: DeviceInformation): string {
  const address = macAddress.toUpperCase();
  return /^([\dA-F]{2}:){5}[\dA-F]{2}$/.test(address) ? address : '00:00:00:00:00:00';
}

function pairingBody(device: Partial<WearableDevice>, information: DeviceInformation): PairingBody {
  const { name = '', type = '', uuid } = device;
  const product = convertToProductNameByType(type.replace(/\s+/, ''));
  const serialNumber = deviceIdOf(information, type);
  const macAddress = addressOf(information);
  if (mapFirmwareName(name) === oryneProductNameForApi)
    return {
      serialNumber: uuid ?? undefined,
      product: isOrynePremiumOnIos(name),
      deviceName: name,
      macAddress,
    };
  const isPetite = product === 'Halvo' && /^\d{5}35\d{5}$/.test(serialNumber ?? '');
  return {
    serialNumber,
    product: isPetite ? 'HalvoPetite' : product,
    deviceName: name || product,
    macAddress,
  };
}

/** Registers the device for the account. Until the service takes it, the account lacks it. */
export const pairDeviceAction =
  (device: Partial<WearableDevice>): StoreOperation<Promise<string>> =>
  async (dispatch, getState) => {
    try {
      const { account, local } = getState();
      const body = pairingBody(device, informationOf(local));
      dispatch(noteOutcome(body.deviceName, body));
      const { code } = await addNewDevice(account.account_id, body);
      if (code === 204) dispatch(dropOutcome(body.deviceName, body));
      return 'Pair device success';
    } catch {
      return 'Pair device fail';
    }
  };

/**
 * Registers a device whose pairing isn't done yet, and counts that as dropped until it is. Only one that the account is
 * known to lack: a registration from before must never be taken back.
 */
export const registerForNow =
  (device: Partial<WearableDevice>): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { account, local } = getState();
    const answer = await getPairedDevices(account.account_id, false);
    const isKnown = registeredDevices(answer).some(({ deviceName }) => deviceName === device.name);
    if (answer.code !== 200 || isKnown || !device.name) return;
    dispatch(noteOutcome(device.name, 'dropped'));
    await addNewDevice(account.account_id, pairingBody(device, informationOf(local)));
  };
