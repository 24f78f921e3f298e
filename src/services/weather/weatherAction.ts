import { AppConstants } from '@/app/config/AppConstants';
import { FileLogger } from '@/app/log/FileLogger';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import { isInChina } from '@/app/store/region';
import type { WeatherConfig } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { ble } from '@/device/ble';
import type { Coordinates } from '@/platform/phonePort';
import { getCityByBaidu, getCityByGoogle, NO_CITY } from '../places/cityNames';
import { queryOfPlace, type ChosenCity } from '../places/citySearch';
import { getDistance, isLocatingAllowed, readPosition } from '../places/position';
import { getWeatherList } from './forecast';

const NEAR_KM = 10;

/** A forecast that comes after the person chose something else isn't sent. */
const storedPlaceWeatherAction = (): StoreOperation<Promise<void>> => async (_, getState) => {
  const asked = getState().local.weatherConfig;
  const list = await getWeatherList(asked.query, asked);
  FileLogger.log('weatherAction weatherList', list);
  const { query, units, auto } = getState().local.weatherConfig;
  const stillHolds = query === asked.query && units === asked.units && (auto || !asked.auto);
  if (list && stillHolds) await ble.setWeather(list, asked.city);
};

/** Neither a place that is stored by its name nor one that has none is ever near. */
function isNear({ city, query }: WeatherConfig, position: Coordinates): boolean {
  const [latitude = NaN, longitude = NaN] = String(query).split(',').map(Number);
  const distance = getDistance({ latitude, longitude }, position);
  FileLogger.log('weatherAction getDistance', distance);
  return city !== NO_CITY && distance < NEAR_KM;
}

async function placeAt({ latitude, longitude }: Coordinates) {
  const query = `${latitude},${longitude}`;
  FileLogger.log('weatherAction localQuery', query);
  const city = (await isInChina())
    ? await getCityByBaidu(latitude, longitude)
    : await getCityByGoogle(latitude, longitude, AppConstants.locale());
  FileLogger.log('weather Action localCity', city);
  return { city, query };
}

/** Sends the watch a new forecast. The stored place follows the phone first, where it may and can. */
export const weatherAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const stored = () => getState().local.weatherConfig;
    if (stored().auto && (await isLocatingAllowed())) {
      const position = await readPosition();
      FileLogger.log('weatherAction location', position);
      const place = position && !isNear(stored(), position) ? await placeAt(position) : undefined;
      if (!stored().auto) return;
      if (place) dispatch(AppActions.weatherConfig(place));
    }
    await dispatch(storedPlaceWeatherAction());
  });

export const resetWeatherAction = AppActions.resetWeatherConfig;

let latestChoice: ChosenCity | undefined;

/** Has the weather be that of a city that was found. Until its place is known, and where that can't be told, all stays. */
export const chooseCityAction = (choice: ChosenCity): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { city, placeId = '', sessionToken } = choice;
    const { auto } = getState().local.weatherConfig;
    latestChoice = choice;
    const query = choice.query ?? (await whileLoading(() => queryOfPlace(placeId, sessionToken)));
    const isOutdated = latestChoice !== choice || getState().local.weatherConfig.auto !== auto;
    if (!query || isOutdated) return;
    dispatch(AppActions.weatherConfig({ city, query }));
    await dispatch(weatherAction());
  });
