import { WatchDateFormat } from '@/app/config/dateOrders';
import { IMPERIAL, type MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isTamsaPlus, isVirellPlus } from '@/device/products';
import { updateProfileUnit } from '@/services/account/profile/measures';
import { temperatureUnitMap } from '@/services/account/profile/units';
import { weatherAction } from '@/services/weather/weatherAction';

/** On two models the clock, the date and the weather follow the system too. */
const tellWatch =
  (unit: MeasurementSystem): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    await ble.setUnit(unit);
    const { type } = getState().local.device;
    if (!isVirellPlus(type) && !isTamsaPlus(type)) return;
    const is12hours = unit === IMPERIAL;
    const date = is12hours ? WatchDateFormat.MMDDYY : WatchDateFormat.DDMMYY;
    dispatch(AppActions.weatherConfig({ units: temperatureUnitMap.revGet(unit) }));
    void ble.setTimeAndDateConfig({ is12hours, date });
    dispatch(weatherAction()).catch(noop);
  };

/** With a height or a weight, whose change then converts the profile. */
export const commitSystem =
  (unit: MeasurementSystem): StoreOperation<Promise<void>> =>
  (dispatch) => {
    dispatch(AppActions.localUnit(unit));
    return dispatch(tellWatch(unit));
  };

/** With a value outside the profile, which has to be converted here. */
export const commitChangedSystem =
  (unit: MeasurementSystem): StoreOperation<Promise<void>> =>
  async (dispatch, getState) => {
    if (unit === getState().local.unit) return;
    dispatch(AppActions.localUnit(unit));
    dispatch(updateProfileUnit(unit)).catch(noop);
    await dispatch(tellWatch(unit));
  };
