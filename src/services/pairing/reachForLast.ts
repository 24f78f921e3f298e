import { askToReachDevices, mayReachDevices } from '@/app/permissions/androidPrompts';
import { AppStorage } from '@/app/store/AppStorage';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';

/**
 * Links the device that this phone used last, when it is still one of the paired ones and no device is wanted yet. A phone
 * that doesn't let the app is left alone: whoever allows it later comes back to the app, which then looks again.
 */
export const reachForLast = (asks = false): StoreOperation<Promise<void>> =>
  inSession(async (_, getState) => {
    const device = (await AppStorage.getStorage())?.device;
    if (!device) return;
    const isDue = () => {
      const { account, local } = getState();
      const isPaired = local.deviceStorage.some(({ name }) => name === device.name);
      return account.status === 'authorized' && isPaired && !ble.isTaken();
    };
    if (!isDue()) return;
    if (asks) await askToReachDevices();
    if ((await mayReachDevices()) && isDue())
      ble.connect({ device, reconnect: true, log: 'app重启连接' }).catch(() => {});
  });
