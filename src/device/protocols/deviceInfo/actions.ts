import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import { formatHardwareInfo } from '@/app/utils/models/formatHardwareInfo';
import { canActive } from '../../canActive';
import type { DeviceInfo } from '../../contract/device';
import { Wearable } from '../../link/Wearable';
import { deviceIdOf, NO_SERIAL_NUMBER } from '../../pairing/deviceIdOf';
import { FotaProtocol } from '../firmware/FotaProtocol';
import { DeviceInfoProtocol } from './DeviceInfoProtocol';

const PROTOCOL = 'IDeviceInfoProtocol';

type HardwareInfo = ReturnType<typeof formatHardwareInfo>;

/** What the services are told of the device; empty when it doesn't answer. */
export const getHardwareInfo = canActive(async (): Promise<Partial<HardwareInfo>> => {
  try {
    const [device, information, firmwareVersion] = await Promise.all([
      Wearable.getCurrentDevice(),
      DeviceInfoProtocol.getDeviceInfo(),
      FotaProtocol.getFirmwareVersion(),
    ]);
    return formatHardwareInfo({ ...device, ...information, firmwareVersion });
  } catch {
    return {};
  }
}, PROTOCOL);

/** Empty when the device doesn't answer. */
export const getDeviceInfo = canActive(async (): Promise<Partial<DeviceInfo>> => {
  try {
    const information = await DeviceInfoProtocol.getDeviceInfo();
    stateStore.dispatch(AppActions.deviceInformation(information));
    return information;
  } catch {
    return {};
  }
}, PROTOCOL);

// An agreed name without a caller here.
/** What the earbuds tell now; they are never answered for from memory. */
export const oryneGetDeviceInfo = canActive(
  async (): Promise<Partial<DeviceInfo>> =>
    DeviceInfoProtocol.oryneGetDeviceInfo().catch(() => ({})),
  PROTOCOL,
);

/** The id by which the pairing service knows the connected device. Fails without one. */
export async function getDeviceId(info?: Partial<DeviceInfo>): Promise<string> {
  const information = info ?? (await getDeviceInfo());
  if (!information) throw new Error('No device is there to be named');
  const deviceType = (await AppStorage.getStorage())?.deviceType;
  return deviceType ? (deviceIdOf(information, deviceType) ?? '') : NO_SERIAL_NUMBER;
}
