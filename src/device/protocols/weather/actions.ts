/*
 * Sends forecasts to the watch and records in the store whether it can switch units.
 */
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import type { WeatherData } from '../../contract/commands';
import { quietly } from '../../quietly';
import { WeatherProtocol } from './WeatherProtocol';

const PROTOCOL = 'IWeatherProtocol';

/** Sends at most four days, today first. */
export const setWeather = canActive((dataList: WeatherData[], city: string): void => {
  // Not waited for: the caller goes on before the watch answers, and a failed send is dropped.
  WeatherProtocol.setWeather({ dataList, city }).catch(noop);
}, PROTOCOL);

/** Notes whether the watch can show both temperature units. */
export const weatherIsSupportSwitchUnit = canActive(
  quietly(async () => {
    const isSupportSwitchUnit = await WeatherProtocol.isSupportSwitchUnit();
    // When the question above fails, this isn't reached and the store keeps its former value.
    stateStore.dispatch(AppActions.weatherConfig({ isSupportSwitchUnit }));
  }),
  PROTOCOL,
  true,
);
