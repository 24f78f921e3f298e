import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { WeatherUnit } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { isVirellPlus } from '@/device/products';
import { changeSystem } from '@/services/account/profile/measurementSystem';
import { weatherAction } from '@/services/weather/weatherAction';

/** The unit of temperatures. A Virell Plus has one system for everything, so all else follows there. */
export const changeUnit =
  (units: WeatherUnit): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.weatherConfig({ units }));
    dispatch(weatherAction()).catch(noop);
    if (isVirellPlus(getState().local.device.type))
      dispatch(changeSystem(units === 'Celsius' ? METRIC : IMPERIAL, 'temperature')).catch(noop);
  };
