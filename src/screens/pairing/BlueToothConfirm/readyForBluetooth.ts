import {
  androidRequireLocationPermissions,
  newBluetoothPermissions,
} from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { ble } from '@/device/ble';
import { isOryne } from '@/device/products';
import { hostOS } from '@/platform/host';
import { isBluetoothRefused } from '@/scale/services/link/SmartHome';

/** What is missing for a scan: nothing, Bluetooth, or a permission, whose refusal explained itself. */
export async function readyForBluetooth(type: string): Promise<'ready' | 'off' | 'refused'> {
  const isOpen = await ble.isBluetoothOpen();
  if (hostOS() === 'android') {
    if (!(await newBluetoothPermissions())) return 'refused';
    await androidRequireLocationPermissions().catch(() => {});
  }
  if (!isOpen) {
    if (hostOS() === 'android' || !(await isBluetoothRefused())) return 'off';
    iosPermissions.bluetoothIOS();
    return 'refused';
  }
  if (hostOS() === 'android' && !isOryne(type)) await smartWatchPermissions();
  return 'ready';
}
