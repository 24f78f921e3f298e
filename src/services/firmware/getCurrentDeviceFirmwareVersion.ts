import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import { stateStore } from '@/app/store/stateStore';
import { canActive } from '@/device/canActive';
import { FotaProtocol } from '@/device/protocols/firmware/FotaProtocol';

/** Asks the connected device for its firmware text and keeps it, for pages to show. */
export async function readFirmwareVersion(): Promise<string> {
  const firmwareInformation = await FotaProtocol.getFirmwareVersion();
  stateStore.dispatch(AppActions.firmwareInformation(firmwareInformation));
  await AppStorage.setStorage({ firmwareInformation });
  return firmwareInformation;
}

/** Nothing when the device doesn't answer. */
export const getCurrentDeviceFirmwareVersion = canActive(
  () => readFirmwareVersion().catch(() => undefined),
  'IFotaProtocol',
);
