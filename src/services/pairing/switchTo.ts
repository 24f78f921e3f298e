/*
 * Moves the app from the device in use to another paired one, in a fixed order: permissions,
 * Bluetooth, the old link, the new link, the home screen.
 */
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { resetDeleteMode } from './deleteModes';
import { categoryOf, switchHome } from './selectCategory';

/** Connects one of the paired devices in place of the current one, and opens its home. False when Bluetooth is off. */
export const switchTo = (device: WearableDevice): StoreOperation<Promise<boolean | undefined>> =>
  inSession((dispatch, getState) =>
    whileLoading(async () => {
      await smartWatchPermissions();
      if (!(await ble.isBluetoothOpen())) return false;
      const isInUse = getState().local.device.name;
      // If the old device can't be released, it stays in use and the new one isn't tried. The
      // answer is still true, because Bluetooth is on.
      if (isInUse && !(await ble.unPair('切换设备，断开原有设备'))) return true;
      dispatch(resetDeleteMode());
      if (await ble.connect({ device, log: '点击use连接' }))
        dispatch(switchHome(categoryOf(device.type)));
      else Toast.show(i18n.t('connectFailed'));
      // Also after a failed connection, which the toast has already told.
      return true;
    }),
  );
