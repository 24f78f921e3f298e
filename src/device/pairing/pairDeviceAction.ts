import { AppConstants } from '@/app/config/AppConstants';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { DeviceInformation, LocalState } from '@/app/store/types/local';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { isOrynePremiumOnIos } from '@/app/utils/models/earbudsNames';
import { convertToProductNameByType } from '@/app/utils/models/modelNames';
import { deviceIdOf } from './deviceIdOf';
import { addNewDevice, type PairingBody } from './pairingService';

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

/** Registers the device for the account. Unless the service takes it, the next data sync tries again. */
export const pairDeviceAction =
  (device: Partial<WearableDevice>): StoreOperation<Promise<string>> =>
  async (dispatch, getState) => {
    try {
      const { account, local } = getState();
      const body = pairingBody(device, informationOf(local));
      const { code } = await addNewDevice(account.account_id, body);
      dispatch(AppActions.needPairAgain(code !== 204));
      return 'Pair device success';
    } catch {
      return 'Pair device fail';
    }
  };
