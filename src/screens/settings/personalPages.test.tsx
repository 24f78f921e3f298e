/*
 * Drives the settings pages by their labels against a simulated phone, watch and service. Most
 * tests begin with open, which links a watch, signs Robin in, shows Settings and presses through
 * the given tabs. They then turn wheels or type, confirm, and compare the rows with what the watch
 * holds in its memory and what the service has stored or logged. The store is shared by the file
 * and set by open, so nothing may read it earlier. Much of the work goes on after a press, hence
 * the many checks that wait.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { WatchDateFormat } from '@/app/config/dateOrders';
import { DeviceType } from '@/app/config/DeviceType';
import { AppDatabase } from '@/app/db/AppDatabase';
import { needs } from '@/app/needs';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppStorage } from '@/app/store/AppStorage';
import type { AppStore } from '@/app/store/createAppStore';
import { credentials } from '@/app/store/credentials';
import type { LocalProfile } from '@/app/store/types/local';
import { ble } from '@/device/ble';
import { unitMonitor } from '@/device/protocols/unit/actions';
import { connected } from '@/device/testing/connected';
import { cities } from '@/i18n/cities/cities';
import { prepareDatabase } from '@/platform/storage/sqlite';
import { showPage } from '@/screens/pairing/testing/showPage';
import { CustomScollLimitPicker, PopupFormItem } from '@/screens/shared/form';
import { generateAuthToken } from '@/services/account/generateAuthToken';
import { updateLocalProfiles } from '@/services/account/profile/updateLocalProfiles';
import { unauthorizedAction } from '@/services/account/signOut';
import { robin } from '../../../sim/scenes/parts/people';
import { holdAnswer } from '../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { Logout, LogoutWithMessage } from './Logout';
import { Settings, SettingsEarBuds } from './Settings';
import { found, named, press, settled, tap, turn } from '@/root/testing/fingers';

const { Halvo, Corvik3, Oryne, TamsaPlus, Virell, VirellPlus } = DeviceType;

/**
 * One service runs for the whole file; each new phone is given its address.
 */
const service = await serviceOfTheFile();
let store: AppStore;

// Without the reset, a profile changed in one test, such as Robin's new name, would still be there
// in the next.
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});
afterEach(() => ble.unPair('the test is over'));

/** Robin's settings, with a watch of that model. */
async function open(type: DeviceType, ...tabs: (string | RegExp)[]) {
  const watch = thePhone().devices.get(type);
  await prepareDatabase();
  AppDatabase.open();
  store = await connected(watch);
  needs.generateAuthToken = generateAuthToken;
  request.register({ ...store, unauthorizedAction });
  const { access_token: accessToken } = service.production.signIn(robin.id);
  credentials.set('accessToken', accessToken);
  await AppStorage.setID(robin.id);
  // A day ahead in milliseconds, so the session outlasts the test.
  const expiresTime = Date.now() + 86_400_000;
  store.dispatch(AppActions.account({ status: 'authorized', account_id: robin.id, expiresTime }));
  store.dispatch(AppActions.deviceCategory('WATCH'));
  // Awaited before the page is shown, so that the rows start from the profile at the service.
  await store.dispatch(updateLocalProfiles());
  // Without tabs no page is shown, which leaves a test free to render its own after the sign-in.
  if (tabs.length > 0) showPage(store, Settings);
  await press(...tabs);
  return watch;
}

/**
 * Handing the error back as it is replaces the library's default, which adds a print of the
 * document to the message.
 */
const eventually = (check: () => unknown) => waitFor(check, { onTimeout: (error) => error });
const closed = () => eventually(() => expect(document.querySelector('[role="menu"]')).toBeNull());
const atService = () => service.production.people.get(robin.id)?.profile;
/**
 * The latest request counts, as one path may be asked several times. It is undefined when none was
 * sent, which the password test relies on.
 */
const sent = (path: string) => service.journal.findLast((each) => each.path.includes(path));
/**
 * Takes rows whether open or shut, since the selector asks for the attribute and not its value.
 */
const rowNames = () =>
  [...document.querySelectorAll('[aria-expanded]')].map((row) => row.getAttribute('aria-label'));

/**
 * The field must already be shown. The text replaces what was there, and the field is returned so
 * that a key can be pressed on it.
 */
function type(name: string, text: string): HTMLElement {
  const field = named(name)!;
  fireEvent.change(field, { target: { value: text } });
  return field;
}

/**
 * Waits until the popup has gone, so that the next press meets the page and not the menu.
 */
async function confirm(): Promise<void> {
  await press('OK');
  await closed();
}

test('FIND ME rings and stops by turns, anew with each link, and a lost link closes the page and shortens the list', async () => {
  const watch = await open(Corvik3, 'GOALS', 'FIND ME');
  await eventually(() => expect(watch.rings).toBe(true));
  await press('FIND ME');
  await eventually(() => expect(watch.rings).toBe(false));
  // Rings once more, so that the link is lost in the middle of ringing.
  await press('FIND ME');
  await act(async () => watch.loseLink());
  await eventually(() => expect([watch.isLinked, watch.rings]).toEqual([true, false]));
  // One press has to ring again. Had the page kept its state from before the lost link, this press
  // would ask the watch to stop.
  await press('FIND ME');
  await eventually(() => expect(watch.rings).toBe(true));
  await press('GOALS');
  await found(/^Steps, /);

  await act(() => ble.unPair('out of reach', false));
  await eventually(() => expect(rowNames()).toEqual(['PROFILE', 'HOME PAGE', 'HELP', 'ABOUT US']));
});

describe('the profile', () => {
  test('changes at the service and then in its rows', async () => {
    await open(Corvik3, 'PROFILE', 'Name, Robin');
    fireEvent.keyDown(type('Name', 'Robin Jo '), { key: 'Enter' });
    // The space at the end is dropped and the inner one becomes a no-break space, which \s matches
    // too.
    await found(/^Name, Robin\sJo$/);
    await closed();
    await press('Gender, Male', 'Female');
    await closed();
    await press('Birthday, 12-04-1988');
    // The rows show the day first, so this goes from April to March; the service gets the year
    // first.
    turn('MONTH', -1);
    await confirm();
    await found('Birthday, 12-03-1988');
    expect(atService()).toMatchObject({
      firstname: 'Robin\u00a0Jo',
      gender: 'FEMALE',
      dateOfBirth: '1988-03-12',
    });
  });

  test('takes a Virell Plus along into another system', async () => {
    // Changing the height's unit changes the weight's too: 182 cm are 71.65 inches, rounded to 72
    // or 6,0 ft, and 78 kg are 171.96 lbs, rounded to 172.
    const watch = await open(VirellPlus, 'PROFILE', 'Height, 182 cm', 'ft');
    await confirm();
    await found('Height, 6,0 ft');
    await found('Weight, 172 lbs');
    expect(atService()).toMatchObject({ height: 72, heightUnit: 'IN', weight: 172 });
    await eventually(() =>
      expect(watch.memory).toMatchObject({
        unit: false,
        timeFormat: { is12Hours: true, format: WatchDateFormat.MMDDYY },
        weather: { days: { 0: { isDegreeOrFahrenheit: false } } },
      }),
    );
  });

  test('confirmed without a change leaves the temperatures that were chosen on a Tamsa Plus', async () => {
    await open(TamsaPlus, 'ADVANCED', 'WEATHER', 'Units, Celsius', 'Fahrenheit');
    await press('PROFILE', 'Weight, 78 kg');
    await confirm();
    // The weight was confirmed in kg, yet that must not bring back Celsius.
    expect(store.getState().local.weatherConfig.units).toBe('Fahrenheit');
  });

  test('drops a weight and its unit when it is cancelled while it waits for the watch', async () => {
    const watch = await open(VirellPlus, 'PROFILE', 'Weight, 78 kg', 'lbs');
    turn('Weight', 5);
    const late = holdAnswer();
    const { port } = thePhone();
    const answer = port.call;
    // Holds back setUnit alone; other calls are answered as before, so the popup is left waiting
    // for exactly this step.
    port.call = async (module, operation, args) => {
      if (operation === 'setUnit') await late.until();
      return answer(module, operation, args);
    };
    await tap('OK');
    // CANCEL must come while the watch is being asked; pressed sooner, it would test an ordinary
    // cancel.
    await act(() => late.reached);
    await act(async () => void fireEvent.click(named('CANCEL') as HTMLElement));
    late.release();
    await closed();
    // Lets the late answer take its effect first, or the checks below could pass too early.
    await settled();
    await found('Weight, 78 kg');
    // True is metric here; the change to another system above expects false.
    expect(watch.memory.unit).toBe(true);
  });

  test('keeps its measures through a change of the system that was never saved', async () => {
    await open(Corvik3, 'PROFILE', 'Height, 182 cm', 'ft');
    // Without a network the new system cannot be saved at the service, though the rows go on in
    // pounds.
    thePhone().network.set('off');
    await confirm();
    thePhone().network.set('on');
    await press('Weight, 172 lbs');
    await confirm();
    // Number and unit must arrive together: 78 with LB would mean that the two had come apart.
    await eventually(() => expect(atService()).toMatchObject({ weight: 172, weightUnit: 'LB' }));
  });

  // Columns: the stored profile, the row it shows, the unit then pressed, and the wheel's text.
  // The stored height is what gets converted, not the row's: 230 cm are 90.55 inches and give 7,7
  // ft though the row says 220, and 71.6 inches give 182 cm where the rounded 6,0 ft would give
  // 183.
  test.each<[Partial<LocalProfile>, string, string, string]>([
    [{ height: 230 }, 'Height, 220 cm', 'ft', '7,7 ft'],
    [{ height: 80 }, 'Height, 80 cm', 'ft', '3,0 ft'],
    [{ height: 0 }, 'Height', 'ft', '5,7 ft'],
    [{ height: 71.6, heightUnit: 'IMPERIAL' }, 'Height, 6,0 ft', 'cm', '182 cm'],
    [{ height: 107, heightUnit: 'IMPERIAL' }, 'Height, 8,11 ft', 'cm', '80 cm'],
  ])('with %j shows "%s", and in %s %s', async (profile, row, unit, wheel) => {
    await open(Corvik3, 'PROFILE');
    act(() => {
      store.dispatch(AppActions.localProfile(profile));
      store.dispatch(AppActions.localUnit(profile.heightUnit ?? 'METRIC'));
    });
    // The star marks a missing height, and 0 counts as missing.
    expect(Boolean(named('*'))).toBe(!profile.height);
    await press(row, unit);
    // Turning by 0 moves nothing and just reads the wheel.
    expect(turn('Height', 0)).toBe(wheel);
  });

  test('asks for a password of 6 to 16 characters, twice', async () => {
    await open(Corvik3, 'PROFILE', 'Password, ******');
    // Five characters are too few and seventeen too many; the middle pair has a valid length but
    // differs.
    for (const [password, repeated, message] of [
      ['12345', '12345', /6 to 16/],
      ['123456', '123457', /do not match/],
      ['12345678901234567', '12345678901234567', /6 to 16/],
    ] as const) {
      type('New', password);
      type('Repeat', repeated);
      await press('OK');
      await found(message);
    }
    expect(sent('/password')).toBeUndefined();
  });
});

describe('the goals', () => {
  // Columns: label, name in the path and in the watch's memory, text after one step of the wheel,
  // value on the watch, value at the service. Times are in seconds, so 61 min are 3660 and 9 h are
  // 32,400. Calories differ between the two: 400 on the watch, 400,000 at the service.
  test.each([
    ['Steps', 'step', '8000', 8000, 8000],
    ['Distance', 'distance', '6 km', 6000, 6000],
    ['Calories', 'calorie', '400 kcal', 400, 400_000],
    ['Active min', 'duration', '61 min', 3660, 3660],
    ['Sleep', 'sleep', '9 h', 32_400, 32_400],
  ])('%s reach the watch and the service', async (label, goal, shown, held, value) => {
    const watch = await open(Halvo, 'GOALS');
    await press(new RegExp(`^${label}, `));
    turn(label, 1);
    await confirm();
    await found(`${label}, ${shown}`);
    await eventually(() =>
      expect(sent(`/${goal}/`)).toMatchObject({ status: 204, body: { value } }),
    );
    expect(watch.memory.goals).toMatchObject({ [goal]: held });
  });

  test('keep the distance that was confirmed, though the watch was set to miles meanwhile', async () => {
    const watch = await open(Corvik3, 'GOALS', 'Distance, 5 km');
    await unitMonitor();
    await act(async () => watch.change({ unit: false }));
    // The app must have taken over the miles before OK is pressed, or the confirmed distance would
    // never meet the other unit.
    await eventually(() => expect(store.getState().local.unit).toBe('IMPERIAL'));
    await confirm();
    await found('Distance, 5 km');
    await eventually(() => expect(sent('/distance/')?.body).toMatchObject({ value: 5000 }));
  });

  test('are those that the watch knows, and stay when it refuses', async () => {
    const watch = await open(VirellPlus, 'GOALS', 'Distance, 5 km', 'MILE');
    expect(named(/^Calories/)).toBeUndefined();
    watch.behave({ refusesEvery: 1 });
    await confirm();
    await found('Distance, 5 mile');
    // Five miles at 1609 m each; the service gets the goal although the watch refused it.
    await eventually(() => expect(sent('/distance/')?.body).toMatchObject({ value: 8045 }));
  });
});

describe('the weather', () => {
  test('is searched by the latest text, however late an earlier answer is', async () => {
    const watch = await open(Virell, 'ADVANCED', 'WEATHER');
    await eventually(() => expect(watch.memory.weather.city).toBe('Zurich'));
    await press('Auto track', 'City, Zurich');
    expect(named(/^Units/)).toBeUndefined();
    // Keeps the answer for the first letter back until the second search has shown its result.
    const earlier = service.hold('/autocomplete/');
    type('Search', 'l');
    await earlier.reached;
    type('Search', 'li');
    await found('Lisbon, Portugal');
    earlier.release();
    await settled();
    // Proves that the late answer did arrive, so that London is absent because it was ignored. The
    // & keeps the search for "li" from matching.
    expect(sent('input=l&')?.status).toBe(200);
    expect(named(/^London/)).toBeUndefined();
    await press('Lisbon, Portugal');
    await eventually(() => expect(watch.memory.weather.city).toBe('Lisbon'));
  });

  test('in Fahrenheit makes a Virell Plus imperial, with the day first', async () => {
    const watch = await open(VirellPlus, 'ADVANCED', 'WEATHER', 'Units, Celsius', 'Fahrenheit');
    // The date order differs from the change made through the height, which puts the month first.
    await eventually(() =>
      expect(watch.memory).toMatchObject({
        unit: false,
        timeFormat: { is12Hours: true, format: WatchDateFormat.DDMMYY },
        weather: { days: { 0: { currentTemp: '54' } } },
      }),
    );
  });

  test('closes its page alone when the location is refused', async () => {
    thePhone().permissions.set('Location', 'denied');
    await open(Corvik3, 'ADVANCED', 'WEATHER');
    await eventually(() => expect(thePhone().dialogs.open).toHaveLength(1));
    act(() => thePhone().dialogs.open[0]?.press('CANCEL'));
    await eventually(() => expect(named('Auto track')).toBeUndefined());
    // The list around the closed page is still there.
    await found('SECOND TIME ZONE');
  });
});

test('the second city is the row that was chosen, also of two with one name', async ({
  onTestFinished,
}) => {
  // Puts a second city of the same name right after the first, told apart by id and time zone. The
  // list is shared by the module, so the twin is taken out again when the test ends.
  const first = cities.findIndex(({ city }) => city.startsWith('Kingston'));
  const twin = { ...cities[first]!, id: '19999', timezone: 'Asia/Kathmandu' };
  cities.splice(first + 1, 0, twin);
  onTestFinished(() => void cities.splice(first + 1, 1));

  const watch = await open(Corvik3, 'ADVANCED', 'SECOND TIME ZONE', /^City, /);
  type('Search', 'kINGSTON');
  // A text without a match leaves the earlier find in the wheel, so one turn still leads from the
  // first Kingston to its twin.
  type('Search', 'kINGSTONxx');
  turn('City', 1);
  await confirm();
  // Kathmandu is 5 h 45 min ahead of UTC, which is 20,700 seconds.
  const held = { city: twin.city, timeZone: 20_700 };
  await eventually(() => expect(watch.memory.secondTimeZone).toEqual(held));

  // Confirming again without a turn must keep the twin; a search by name would fall back to the
  // first.
  await press(`City, ${twin.city}`);
  await confirm();
  expect(store.getState().local.secondTimeZone.timezone).toBe(twin.timezone);
});

test('with earbuds the profile is names and password, and the sign-out warns of the link', async () => {
  await open(Oryne);
  // Replaces the category WATCH that open has set.
  store.dispatch(AppActions.deviceCategory('EARBUDS'));
  showPage(store, SettingsEarBuds);
  await press('PROFILE');
  // A comma and a space mark the rows that show a value, which leaves out the tabs.
  expect(rowNames().filter((name) => name?.includes(', '))).toEqual([
    'Name, Robin',
    'Surname, Keller',
    'Password, ******',
  ]);
  await press('HELP');
  await found('Firmware: --');
  showPage(store, LogoutWithMessage);
  await found(/will disconnect the Bluetooth connection/);
});

test('tenths stay between the bounds', async () => {
  await open(Corvik3);
  const onConfirm = vi.fn();
  const tenths = [...'0123456789'].map((digit) => `. ${digit}`);
  showPage(store, () => (
    <PopupFormItem
      iLabel="High"
      value={['101', '. 2']}
      component={CustomScollLimitPicker}
      componentOptions={[['100', '101', '102'], tenths]}
      minNum={100.4}
      maxNum={102.8}
      onConfirm={onConfirm}
    />
  ));
  await press('High');
  // 101.2 would become 100.2, below the least of 100.4, so the tenths stop at 4 however far they
  // are turned down. At 102 they stop at 8 in the same way.
  turn('High 1', -1);
  expect(turn('High 2', -9)).toBe('. 4');
  turn('High 1', 2);
  expect(turn('High 2', 9)).toBe('. 8');
  await confirm();
  expect(onConfirm.mock.calls).toEqual([[['102', '. 8']]]);
});

test("the back key leaves the sign-out's page with its question", async () => {
  await open(Corvik3);
  showPage(store, () => (
    <div data-testid="page">
      <Logout />
    </div>
  ));
  await found(/you want to logout/);
  act(() => thePhone().emit('BackKey', 'press'));
  await eventually(() => expect(screen.queryByTestId('page')).toBeNull());
  // Leaving the question unanswered must not sign anyone out.
  expect(store.getState().account.status).toBe('authorized');
});
