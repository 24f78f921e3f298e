import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { WearableDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { resetGoalsAction } from '@/device/protocols/goals/actions';
import { ble } from '@/device/ble';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { resetWeatherAction } from '../weather/weatherAction';
import { deleteDeviceAction } from './deleteDeviceAction';

/** Puts the connected watch back to how it left the factory, and forgets it. One that refuses stays as it is. */
export const resetWatch =
  ({ id }: Pick<WearableDevice, 'id'>): StoreOperation<Promise<void>> =>
  (dispatch) =>
    whileLoading(async () => {
      const isReset = await ble.resetProtocol();
      if (isReset === undefined) Toast.show(i18n.t('errorReset'));
      if (!isReset) return;
      dispatch(deleteDeviceAction(id)).catch(() => {});
      dispatch(resetGoalsAction());
      dispatch(resetWeatherAction());
      dispatch(AppActions.resetSecondTimeZone());
    });
