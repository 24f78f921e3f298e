import type { WeatherData } from '../../contract/commands';
import { notBuilt } from '../../notBuilt';

export const setWeather =
  notBuilt<(days: WeatherData[], city: string) => Promise<void>>('setWeather');
export const weatherIsSupportSwitchUnit = notBuilt<() => Promise<void>>(
  'weatherIsSupportSwitchUnit',
);
