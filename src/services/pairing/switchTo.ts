import { EARBUDS, WATCH } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { ble } from '@/device/ble';
import { resetDeleteMode } from '@/device/pairing/deleteModes';
import { isOryne } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';

const openHome =
  (type: string): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    const areEarbuds = isOryne(type);
    await (areEarbuds ? AppConfig.SwitchToEarbuds() : AppConfig.SwitchToWatch());
    dispatch(AppActions.deviceCategory(areEarbuds ? EARBUDS : WATCH));
    dispatch(resetAction(areEarbuds ? 'OryneOTAMain' : 'Main'));
  };

/** Connects one of the paired devices in place of the one in use, and opens its home. False when Bluetooth is off. */
export const switchTo =
  (device: WearableDevice): StoreOperation<Promise<boolean>> =>
  async (dispatch, getState) => {
    dispatch(AppActions.loading(1));
    try {
      await smartWatchPermissions();
      if (!(await ble.isBluetoothOpen())) return false;
      const isInUse = getState().local.device.name;
      if (isInUse && !(await ble.unPair('Another device is to be used'))) return true;
      dispatch(resetDeleteMode());
      if (await ble.connect({ device, log: 'Chosen from the paired devices' }))
        await dispatch(openHome(device.type));
      else Toast.show(i18n.t('connectFailed'));
      return true;
    } finally {
      dispatch(AppActions.loading(-1));
    }
  };
