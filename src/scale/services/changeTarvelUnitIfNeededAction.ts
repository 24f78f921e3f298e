/*
 * Sends the weight unit that belongs to a measurement system to the current scale. The service
 * comes first, and the store follows only after a 204, so a failed change leaves the shown unit
 * alone.
 */
import type { MeasurementSystem } from '@/app/config/measurement';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { convertWeightUnit } from '@/app/utils/units/systems';

/** Has the scale show weights in the system, when it is this person's to decide. */
export const changeTarvelUnitIfNeededAction =
  (system: MeasurementSystem): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    const { deviceInfo, userInfo } = getState().iot.tarvel;
    const { macAddress } = deviceInfo;
    // An admin flag that isn't known yet counts as no, and without a MAC address there is no scale
    // to address.
    if (!macAddress || userInfo.isAdmin !== true) return;
    const [account, scale] = [getState().account.account_id, macAddress].map(encodeURIComponent);
    const weightUnit = convertWeightUnit(system);
    const { code } = await request.put(`/v2/tarvel/${account}/devices/${scale}/weightUnit`, {
      body: { weightUnit },
      needToken: true,
      loading: AppActions.loading,
    });
    if (code === 204) dispatch(AppActions.tarvelDeviceInfo({ weightUnit }));
  };
