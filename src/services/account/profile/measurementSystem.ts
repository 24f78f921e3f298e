import { WatchDateFormat } from '@/app/config/dateOrders';
import type { MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { writtenIn } from '@/device/writtenIn';
import { weatherAction } from '@/services/weather/weatherAction';
import { updateProfileUnit } from './measures';
import { temperatureUnitMap } from './units';

type Tell = (system: MeasurementSystem) => StoreOperation<unknown>;

const watch: Tell = (system) => () => ble.setUnit(system);
const profile: Tell = (system) => (dispatch) =>
  void dispatch(updateProfileUnit(system)).catch(noop);

/** Who is told when the system is changed with one of these. A wheel has told the watch before: it can be cancelled. */
const told = {
  /** The new value converts the profile, and the scale hears of it from there. */
  heightOrWeight: [],
  distance: [profile],
  temperature: [watch, profile],
  /** It has taken the system before. */
  scale: [watch, profile],
} satisfies Record<string, Tell[]>;

/** Ends when the watch has been told. What follows only from a change stays when there is none. */
export const changeSystem =
  (system: MeasurementSystem, by: keyof typeof told): StoreOperation<Promise<unknown>> =>
  (dispatch, getState) => {
    const { device, unit, weatherConfig } = getState().local;
    const units =
      by === 'scale' ? temperatureUnitMap.revGet(system) : writtenIn(system, device.type).units;
    dispatch(AppActions.localUnit(system));
    // Whoever only wants other degrees goes on reading dates with the day first.
    void ble.syncTimeFormat(by === 'temperature' ? WatchDateFormat.DDMMYY : undefined);
    if (system !== unit && units && units !== weatherConfig.units) {
      dispatch(AppActions.weatherConfig({ units }));
      if (ble.isConnected()) dispatch(weatherAction()).catch(noop);
    }
    return Promise.all(told[by].map((tell) => dispatch(tell(system))));
  };
