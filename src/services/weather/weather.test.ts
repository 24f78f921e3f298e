// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { WeatherType } from '@/app/config/WeatherType';
import { FileLogger } from '@/app/log/FileLogger';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import type { AppStore } from '@/app/store/createAppStore';
import type { WeatherConfig } from '@/app/store/types/local';
import { ble } from '@/device/ble';
import { connected } from '@/device/testing/connected';
import { positionOf } from '../../../sim/phone/modules/position';
import { outsideKeys } from '../../../sim/phone/settings';
import type { Fault } from '../../../sim/service/faults';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { unauthorizedAction } from '../account/signOut';
import { searchBaidu, searchGoogle } from '../places/citySearch';
import { getLongitudeAndLatitude } from '../places/position';
import { getWeatherList, weatherTypeOfCode } from './forecast';
import { chooseCityAction, weatherAction } from './weatherAction';

const { CLEAR, CLOUDY, DAY_PARTLY_CLOUDY, DRIZZLE, NIGHT_PARTLY_CLOUDY, SUNNY } = WeatherType;

const service = await serviceOfTheFile();
let store: AppStore;

beforeEach(async () => {
  // The order matters: watch() looks in the current phone, so the new phone has to exist before
  // the store is connected to its watch. The requests are then given this test's store.
  service.reset();
  newPhone({}, service.address).permissions.ask('location');
  store = await connected(watch());
  request.register({ ...store, unauthorizedAction });
});
afterEach(async () => {
  // Comes before unPair, so that the disconnect runs on the real clock.
  vi.useRealTimers();
  vi.restoreAllMocks();
  await ble.unPair('the test is over');
});

/**
 * A function, because each test has a new phone with devices of its own.
 */
const watch = () => thePhone().devices.get(DeviceType.Corvik3);
const config = () => store.getState().local.weatherConfig;
const set = (change: Partial<WeatherConfig>) => store.dispatch(AppActions.weatherConfig(change));
const move: ReturnType<typeof positionOf>['move'] = (to) => positionOf(thePhone()).move(to);
const refresh = () => store.dispatch(weatherAction());
const asked = (path: string) => service.journal.filter((sent) => sent.path.includes(path));

/** The city and its temperature on the watch, once the watch has answered all that was sent before. */
async function shown(): Promise<string> {
  await ble.weatherIsSupportSwitchUnit();
  const { city, days } = watch().memory.weather;
  // No days means that no forecast has reached this watch yet.
  return days[0] ? `${city}: ${days[0].currentTemp}` : 'nothing';
}

const chosen = async (name: string) => {
  // Takes the first city found. When the search fails or finds none, `found` is undefined, the
  // spread adds nothing and the city stays empty.
  const [found] = (await searchGoogle(name, '')) ?? [];
  return store.dispatch(chooseCityAction({ city: '', ...found, sessionToken: '' }));
};

describe('the place', () => {
  // The phone stands in Zurich unless moved. Where it may not or can't be located, or shouldn't be
  // followed, the forecast is that of the stored Oslo. In China the city's name comes back in
  // Chinese.
  test.each<[string, () => unknown, string]>([
    ['an Android phone', () => {}, 'Zurich: 12'],
    ['an iPhone', () => thePhone().set({ os: 'ios' }), 'Zurich: 12'],
    ['no permission', () => thePhone().permissions.set('Location', 'denied'), 'Oslo: -4'],
    ['no position', () => thePhone().permissions.setLocationServices(false), 'Oslo: -4'],
    ['a chosen city', () => set({ auto: false }), 'Oslo: -4'],
    [
      'a phone in China',
      () => {
        move({ city: 'Shanghai' });
        return AppStorage.setStorage({ inChina: true });
      },
      '上海市: 19',
    ],
  ])('with %s', async (_, prepare, expected) => {
    // Set before `prepare`, which may change the settings again.
    set({ city: 'Oslo', query: 'Oslo,Norway' });
    await prepare();
    await refresh();
    expect(await shown()).toBe(expected);
  });

  // The distance counts from where the place was last named, so small moves cost no request for a
  // name.
  test('is named anew from 10 km on, and while it has no name', async () => {
    service.faults.push({ path: '/geocode/', answer: 500 });
    await refresh();
    // The name failed, but the forecast goes by coordinates and still arrives. The name is
    // therefore the blank of NO_CITY.
    expect(await shown()).toBe(' : 12');
    await refresh();
    expect(await shown()).toBe('Zurich: 12');

    const { query } = config();
    move({ kmNorth: 9.9 });
    await refresh();
    // Two requests for a name so far: the failed one and its repetition. 9.9 km adds none and
    // leaves the query alone.
    expect([config().query, asked('/geocode/').length]).toEqual([query, 2]);
    move({ kmNorth: 10.1 });
    await refresh();
    // 10.1 km north is about 0.09 degrees of latitude, and the longitude stays. The pattern leaves
    // the last digits of the latitude open.
    expect(config().query).toMatch(/^47\.467\d*,8\.5417$/);
  });

  test('is Geneva for other callers after six seconds without a fix', async () => {
    move({ hasFix: false });
    // Faked before the call, so that the six-second limit is set on the faked clock.
    vi.useFakeTimers();
    const position = getLongitudeAndLatitude();
    // The promise is awaited only after this, since without the advance its limit would not run
    // out.
    await vi.advanceTimersByTimeAsync(6000);
    expect(await position).toEqual({ coords: { latitude: 46.204391, longitude: 6.143158 } });
  });

  // Following the phone takes two requests, one for the name and one for the forecast. A choice
  // made during either must win over the answer that comes later.
  test.each(['/geocode/', '/weather.ashx'])(
    'stays as chosen when %s answers late',
    async (path) => {
      const late = service.hold(path);
      const located = refresh();
      // Makes sure that the request is under way before the settings change; otherwise the refresh
      // might already see the new ones.
      await late.reached;
      set({ auto: false });
      await chosen('new y');
      late.release();
      await located;
      expect(config()).toMatchObject({ city: 'New York', query: 'New+York,United+States' });
      expect(await shown()).toBe('New York: 17');
    },
  );

  test('keeps its name when Google tells nothing of the chosen one', async () => {
    set({ auto: false });
    service.faults.push({ path: '/details/', answer: 'text' });
    await chosen('Lisbon');
    expect(config()).toMatchObject({ city: 'Geneva', query: 'Geneva,Switzerland' });
    // Without a query for the chosen place no forecast is sent either, so the watch has nothing to
    // show.
    expect(await shown()).toBe('nothing');
  });

  // Oslo's details are held back while Lisbon is chosen and completed. Oslo's answer then arrives
  // last, yet must not replace the later choice.
  test('changes together with its name, to the one that was chosen last', async () => {
    set({ auto: false });
    const late = service.hold('/details/');
    const first = chosen('Oslo');
    await late.reached;
    await refresh();
    // While Oslo's details are still out, a refresh has to show the old place under its old name,
    // not Oslo's name over Geneva's weather.
    expect(await shown()).toMatch(/^Geneva: /);
    await chosen('Lisbon');
    late.release();
    await first;
    expect(config()).toMatchObject({ city: 'Lisbon', query: 'Lisbon,Portugal' });
    expect(await shown()).toMatch(/^Lisbon: /);
  });

  test("is one of Baidu's cities, and none of its districts", async () => {
    expect(await searchBaidu('深圳')).toEqual([
      { city: '深圳市', region: '广东省', query: '22.5431,114.0579' },
    ]);
  });
});

describe('the forecast', () => {
  test('is four days in the chosen unit', async () => {
    const days = await getWeatherList('São+Paulo,Brazil', { units: 'Fahrenheit', auto: false });
    // The plus and the comma stay as they are, while the ã is encoded.
    expect(asked('/weather.ashx')[0]?.path).toContain('&q=S%C3%A3o+Paulo,Brazil&num_of_days=5&');
    // toMatchObject compares the length of a list too, so these four entries also check that the
    // fifth day is cut off. The second day repeats 79, as currentTemp is the present temperature
    // on each day.
    expect(days).toMatchObject([
      { currentTemp: '79', minTemp: '70', maxTemp: '84', isDegreeOrFahrenheit: false },
      { currentTemp: '79', minTemp: '73', weatherType: WeatherType.SCATTERED_THUNDERSTORMS },
      { weatherType: DAY_PARTLY_CLOUDY },
      { weatherType: SUNNY },
    ]);
  });

  // Checks both edges of the night, and that 22:00 changes nothing when the place doesn't follow
  // the phone. The second day stays SUNNY throughout, because night concerns only today.
  test.each([
    ['17:59', true, SUNNY],
    ['18:00', true, CLEAR],
    ['05:59', true, CLEAR],
    ['06:00', true, SUNNY],
    ['22:00', false, SUNNY],
  ])('at %s, following the phone: %s', async (time, auto, today) => {
    // Fakes only Date, so the timers that a request may need keep running. A time without a zone
    // is read as local, which is what getHours gives back.
    vi.useFakeTimers({ toFake: ['Date'], now: new Date(`2026-03-15T${time}`) });
    const days = await getWeatherList('Lisbon,Portugal', { units: 'Celsius', auto });
    expect(days && days.slice(0, 2).map((day) => day.weatherType)).toEqual([today, SUNNY]);
  });

  test('has a picture for any code', () => {
    // A night code with its own picture, one that falls back to its day code, a plain one, and an
    // unknown one that ends as SUNNY.
    const types = ['116*', '122*', '296', '999'].map((code) => weatherTypeOfCode(code));
    expect(types).toEqual([NIGHT_PARTLY_CLOUDY, CLOUDY, DRIZZLE, SUNNY]);
  });

  test.each<Fault['answer']>([200, 500, 'none', 'half'])(
    'that fails with %s leaves the last one on the watch, and the new place stored',
    async (answer) => {
      await refresh();
      move({ city: 'London' });
      service.faults.push({ path: '/weather.ashx', answer });
      await refresh();
      // The two differ on purpose: the place is stored before the forecast is known, while the
      // watch keeps the last forecast that succeeded.
      expect([await shown(), config().city]).toEqual(['Zurich: 12', 'London']);
    },
  );
});

test('no key reaches the log', async () => {
  await FileLogger.setEnable(true);
  const written = vi.spyOn(FileLogger, 'logToFile');
  await refresh();
  await chosen('Oslo');
  await searchBaidu('北京');
  const log = written.mock.calls.join('\n');
  await FileLogger.setEnable(false);
  // Proves that addresses were logged at all. With an empty log the checks for the keys would pass
  // without testing anything.
  expect(log).toContain('/place/v2/suggestion');
  for (const key of Object.values(outsideKeys)) expect(log).not.toContain(key);
});
