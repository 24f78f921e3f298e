/*
 * Fetches the forecast of a place and shapes it into the days that the watch shows. getWeatherList
 * builds the address, checks the answer and makes one entry per day, while the code table turns
 * the service's weather codes into the watch's types. A star added to a code stands for night, and
 * is dropped again where the table has no night picture.
 */
import { WeatherType } from '@/app/config/WeatherType';
import { FileLogger } from '@/app/log/FileLogger';
import { fieldsOf } from '@/app/net/fieldsOf';
import { ICustomRequest } from '@/app/net/ICustomRequest';
import type { WeatherConfig } from '@/app/store/types/local';
import type { WeatherData } from '@/device/contract/commands';
import { buildSettings } from '@/platform/buildSettings';
import { entriesOf } from '../places/mapServices';

const DAYS_ON_WATCH = 4;
const AT_NIGHT = '*';

/**
 * Each entry lists its codes with blanks between them. A plain 113 is left out, since it ends at
 * the default, SUNNY.
 */
const codesByType: [WeatherType, string][] = [
  [WeatherType.THUNDERSTORM, '356 359'],
  [WeatherType.RAIN_AND_SNOW, '182 320 365 377'],
  [WeatherType.FREEZING_RAIN, '185 260 281 284 311 314 374'],
  [WeatherType.DRIZZLE, '176 263 266 293 296'],
  [WeatherType.SHOWERS, '299 302 353 386'],
  [WeatherType.SNOW_FLURRIES, '179 323 326 368 392'],
  [WeatherType.BLOWING_SNOW, '227 230'],
  [WeatherType.SNOW, '329 332'],
  [WeatherType.SLEET, '317 350 362'],
  [WeatherType.FOGGY, '143 248'],
  [WeatherType.CLOUDY, '119 122'],
  [WeatherType.NIGHT_PARTLY_CLOUDY, '116*'],
  [WeatherType.DAY_PARTLY_CLOUDY, '116'],
  [WeatherType.CLEAR, '113*'],
  [WeatherType.THUNDERSHOWERS, '200 308 389'],
  [WeatherType.SCATTERED_THUNDERSTORMS, '305'],
  [WeatherType.SNOW_SHOWERS, '335'],
  [WeatherType.HEAVY_SNOW, '338 371 395'],
];

/**
 * Compares whole codes: a search within the text would find 116 in '116*' and show night by day.
 * '122*' has no entry, so weatherTypeOfCode tries 122 and gets CLOUDY.
 */
const typeOf = (code: string) =>
  codesByType.find(([, codes]) => codes.split(' ').includes(code))?.[0];

/** A code with a star is that weather at night. */
export const weatherTypeOfCode = (code = '113'): WeatherType =>
  typeOf(code) ?? typeOf(code.replace(AT_NIGHT, '')) ?? WeatherType.SUNNY;

function isNight(): boolean {
  const hour = new Date().getHours();
  // Night runs from 18:00 to 05:59 on the phone's clock.
  return hour > 17 || hour < 6;
}

function addressFor(query: string): string {
  const { weatherHost, weatherKey } = buildSettings();
  // The service reads a plus as a blank, and a comma between the two halves of a place.
  const q = encodeURIComponent(query).replaceAll('%2B', '+').replaceAll('%2C', ',');
  const key = encodeURIComponent(weatherKey);
  return `${weatherHost}/premium/v1/weather.ashx?key=${key}&q=${q}&num_of_days=5&tp=24&format=json`;
}

/** The days of a place for the watch, today first. The phone's night is the place's only with `auto`. */
export async function getWeatherList(
  query: string,
  { units, auto }: Pick<WeatherConfig, 'units' | 'auto'>,
): Promise<WeatherData[] | false> {
  const { code, body } = await ICustomRequest.get(addressFor(query), 200);
  // Logs the query and not the address, which holds the key.
  FileLogger.log('weatherAction[getWeatherList]1', { query, code });
  const { weather, current_condition: conditions, error } = fieldsOf(fieldsOf(body).data);
  if (error) FileLogger.log('weaterConfig[getWeatherList]2', entriesOf(error)[0]?.msg);
  const [now] = entriesOf(conditions);
  // False tells a failure from a list, so callers can leave the last forecast in place.
  if (error || !now || !Array.isArray(weather)) return false;

  // The letter completes the field names below, such as temp_C and mintempF. Any unit but Celsius
  // is read as Fahrenheit.
  const scale = units === 'Celsius' ? 'C' : 'F';
  const today = `${now.weatherCode}${auto && isNight() ? AT_NIGHT : ''}`;
  // Five days are asked for and four kept. Each carries the present temperature, but only today
  // takes the present weather code; the others take their first hourly one, without a star. A
  // missing code becomes the text 'undefined' and ends as SUNNY.
  return entriesOf(weather)
    .slice(0, DAYS_ON_WATCH)
    .map((day, place) => ({
      date: String(day.date),
      currentTemp: String(now[`temp_${scale}`]),
      minTemp: String(day[`mintemp${scale}`]),
      maxTemp: String(day[`maxtemp${scale}`]),
      isDegreeOrFahrenheit: scale === 'C',
      weatherType: weatherTypeOfCode(
        place === 0 ? today : String(entriesOf(day.hourly)[0]?.weatherCode),
      ),
    }));
}
