import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import type { CurrentDevice, WearableDevice } from '@/app/store/types/WearableDevice';
import { whileLoading } from '@/app/store/whileLoading';
import { resetGoalsAction } from '@/device/protocols/goals/actions';
import { iUser } from '@/device/accessors';
import { ble } from '@/device/ble';
import { isSupportProtocol } from '@/device/linkState';
import { deleteDeviceAction } from '@/device/pairing/deleteDeviceAction';
import { isVirell } from '@/device/products';
import { i18n } from '@/i18n/i18n';
import { countHoursAnew } from '@/sync/listeners/storeHourlyIncrements';
import { openRepository, WatchFaceUtil } from '@/services/faces/repository/WatchFaceUtil';
import { Toast } from '@/ui/overlays/Toast';
import { resetWeatherAction } from '../weather/weatherAction';

/**
 * Opens the record of the watch's own faces while the watch is still there to be asked, and answers the way to empty
 * it. A record that fails doesn't stand in the way of a reset.
 */
async function openFaces(device: CurrentDevice) {
  if (!isSupportProtocol('ICustomWatchFaceProtocol')) return undefined;
  await openRepository(device).catch(() => {});
  return () => WatchFaceUtil.clearCache().catch(() => {});
}

/** Puts the connected watch back to how it left the factory, and forgets it. One that refuses stays as it is. */
export const resetWatch =
  ({ id, type }: Pick<WearableDevice, 'id' | 'type'>): StoreOperation<Promise<void>> =>
  (dispatch, getState) =>
    whileLoading(async () => {
      const clearFaces = await openFaces(getState().local.device);
      const isReset = await ble.resetProtocol();
      if (isReset === undefined) Toast.show(i18n.t('errorReset'));
      if (!isReset) return;
      dispatch(deleteDeviceAction(id)).catch(() => {});
      await clearFaces?.();
      dispatch(resetGoalsAction());
      dispatch(resetWeatherAction());
      dispatch(AppActions.resetSecondTimeZone());
      if (isVirell(type)) countHoursAnew((await iUser.accountId()) ?? '');
    });
