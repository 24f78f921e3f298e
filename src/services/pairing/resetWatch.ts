import { ActivityHistoryORM } from '@/app/db/ActivityHistoryORM';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { resetGoalsAction } from '@/device/protocols/goals/actions';
import { iUser } from '@/device/accessors';
import { ble } from '@/device/ble';
import { deleteDeviceAction } from '@/device/pairing/deleteDeviceAction';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';

/** Puts the connected watch back to how it left the factory, and forgets it. One that refuses stays as it is. */
export const resetWatch =
  ({ id, type }: Pick<WearableDevice, 'id' | 'type'>): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    dispatch(AppActions.loading(1));
    try {
      const isReset = await ble.resetProtocol();
      if (isReset === undefined) Toast.show(i18n.t('errorReset'));
      if (!isReset) return;
      dispatch(deleteDeviceAction(id)).catch(() => {});
      dispatch(resetGoalsAction());
      dispatch(AppActions.resetWeatherConfig());
      dispatch(AppActions.resetSecondTimeZone());
      if (isVirell(type)) ActivityHistoryORM.removeUploaded((await iUser.accountId()) ?? '');
    } finally {
      dispatch(AppActions.loading(-1));
    }
  };
