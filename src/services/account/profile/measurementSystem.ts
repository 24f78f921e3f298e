import { WatchDateFormat } from '@/app/config/dateOrders';
import { IMPERIAL, type MeasurementSystem } from '@/app/config/measurement';
import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { noop } from '@/app/utils/wrappers/noop';
import { ble } from '@/device/ble';
import { isTamsaPlus, isVirellPlus } from '@/device/products';
import { changeTarvelUnitIfNeededAction } from '@/scale/services/state/settings';
import { weatherAction } from '@/services/weather/weatherAction';
import { updateProfileUnit } from './measures';
import { temperatureUnitMap } from './units';

type Tell = (system: MeasurementSystem) => StoreOperation<unknown>;

const profile: Tell = (system) => (dispatch) =>
  void dispatch(updateProfileUnit(system)).catch(noop);

const watch: Tell = (system) => () => ble.setUnit(system);

const clock =
  (dateOf: Record<MeasurementSystem, WatchDateFormat>): Tell =>
  (system) =>
  () =>
    void ble.setTimeAndDateConfig({ is12hours: system === IMPERIAL, date: dateOf[system] });

const temperatures: Tell = (system) => (dispatch) =>
  void dispatch(AppActions.weatherConfig({ units: temperatureUnitMap.revGet(system) }));

const weather: Tell = (system) => (dispatch) => {
  dispatch(temperatures(system));
  dispatch(weatherAction()).catch(noop);
};

/** Two models have one system for everything. */
const onSuchModels =
  (tell: Tell): Tell =>
  (system) =>
  (dispatch, getState) => {
    const { type } = getState().local.device;
    if (isVirellPlus(type) || isTamsaPlus(type)) dispatch(tell(system));
  };

const { MMDDYY, DDMMYY } = WatchDateFormat;
const allElse = [clock({ METRIC: DDMMYY, IMPERIAL: MMDDYY }), weather].map(onSuchModels);

/** Who is told when the system is changed with one of these. Of a change on the watch itself, only the profile is. */
const told = {
  /** The new value converts the profile, and the scale hears of it from there. */
  heightOrWeight: [watch, ...allElse],
  distance: [profile, watch, ...allElse],
  temperature: [profile, watch, clock({ METRIC: DDMMYY, IMPERIAL: DDMMYY })],
  scale: [profile, temperatures, changeTarvelUnitIfNeededAction],
} satisfies Record<string, Tell[]>;

/** Ends when watch and scale have been told. */
export const changeSystem =
  (system: MeasurementSystem, by: keyof typeof told): StoreOperation<Promise<unknown>> =>
  (dispatch) => {
    dispatch(AppActions.localUnit(system));
    return Promise.all(told[by].map((tell) => dispatch(tell(system))));
  };
