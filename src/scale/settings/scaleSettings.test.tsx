import { act, fireEvent, screen } from '@testing-library/react';
import { afterAll, afterEach, beforeAll, describe, expect, test, vi } from 'vitest';
import { IOT_DEVICES } from '@/app/config/categories';
import { HealthKitType } from '@/app/config/healthKit';
import { AppDatabase } from '@/app/db/AppDatabase';
import { appEvents } from '@/app/events/appEvents';
import { navigateAction } from '@/app/navigation/navigationActions';
import { subscribeToTopic } from '@/app/push/subscribeToTopic';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import type { StoreOperation } from '@/app/store/types/RootState';
import { today } from '@/app/utils/dates/days';
import { press, settled } from '@/root/testing/fingers';
import { endApp, moveToNewPhone } from '@/root/testing/phones';
import { startApp } from '@/root/testing/startApp';
import { APPLE_HEALTH_TOOL } from '@/scale/services/health/appleHealth';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { emailAuthAction } from '@/services/account/signIn/emailAuthAction';
import { signOut } from '@/services/account/signOut';
import { selectDeviceCategory } from '@/services/pairing/selectCategory';
import { appleHealthOf } from '../../../sim/phone/modules/healthKit';
import { DATABASE } from '../../../sim/phone/sqlite';
import { club, family, robinOnScale } from '../../../sim/scenes/parts/households';
import { mira, robin } from '../../../sim/scenes/parts/people';
import { area as scales } from '../../../sim/service/areas/scale';
import { area as scaleProfile } from '../../../sim/service/areas/scaleProfile';
import { area as weighIns } from '../../../sim/service/areas/weighIns';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { offerAppleHealth } from './offerAppleHealth';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => void (service = await startService()));
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllEnvs();
});
afterAll(() => service.close());

const until = (check: () => unknown) => vi.waitFor(check);
const tarvel = () => stateStore.getState().iot.tarvel;
const atService = ({ scale } = family) =>
  service.production.of(scales).scales.get(scale.macAddress);
const slots = (household = family) => atService(household)?.members.map((one) => one.userIndex);
const ledger = () => service.production.of(weighIns).of(robin.id);
const refuse = (path: string, method?: string, times?: number) =>
  service.faults.push({ path, method, answer: 500, times });
const answered = () =>
  until(() => expect([service.faults, stateStore.getState().control.loading]).toEqual([[], 0]));

/** Of several with that label or text, the one on top. */
const find = (name: string | RegExp) =>
  until(
    () => screen.queryAllByLabelText(name).at(-1) ?? screen.getAllByText(name).at(-1),
  ) as Promise<HTMLElement>;
const gone = (text: string | RegExp) => until(() => expect(screen.queryByText(text)).toBeNull());
async function hold(name: string) {
  const found = await find(name);
  fireEvent.mouseDown(found);
  await until(() => expect(found.getAttribute('aria-selected')).toBe('true'));
  fireEvent.mouseUp(found);
}

async function open(scene: string, os: 'android' | 'ios' = 'android', before = () => {}) {
  const phone = enterScene(service, scene, { os });
  phone.devices.pace = 0.01;
  ledger().length = 0;
  before();
  await startApp();
  await press('SETTINGS');
  for (const topic of ['tarvel', 'tarvel-firmware'])
    await stateStore.dispatch(subscribeToTopic(topic));
  const topics = () => phone.push.topics.filter((topic) => topic.startsWith('tarvel'));
  return { phone, topics };
}

const usersRead = () =>
  until(() => expect(screen.getByLabelText('Users').getAttribute('role')).toBe('button'));

/** The row hears presses a moment after it is drawn as a button. */
const openUsers = () =>
  until(() => {
    fireEvent.click(screen.getByLabelText('Users'));
    screen.getByText('SELECT THE PROFILE YOU WISH TO DELETE');
  });

async function openDevices(scene: string) {
  const opened = await open(scene);
  await press('DEVICE MANAGEMENT');
  await usersRead();
  return opened;
}

describe('the scales and their users', () => {
  test("a switch never keeps the other scale's slot, and a member leaves by their own", async () => {
    const { topics } = await openDevices('two scales');
    refuse('/users/me', 'GET', 2);
    await hold(club.scale.serialNumber!);
    await answered();
    expect(tarvel().userInfo).toMatchObject({ isAdmin: false, scaleRoleInfo: {} });
    expect(tarvel().userInfo.scaleRoleInfo.userIndex).toBeUndefined();

    await press('DEVICE MANAGEMENT', 'DEVICE MANAGEMENT');
    await find('EV');
    await press('Tarvel 0808', 'DISSOCIATE', 'OK');
    await find('AN');
    expect(slots(club)).toEqual([1, 2]);
    expect(tarvel().deviceInfo.macAddress).toBe(family.scale.macAddress);
    await until(() => expect(topics()).toEqual([]));
  });

  test('of two scales without a serial number the current one is marked', async () => {
    await open('two scales', 'android', () => {
      for (const household of [family, club]) atService(household)!.info.serialNumber = '';
    });
    await press('DEVICE MANAGEMENT');
    const marks = () =>
      screen.getAllByLabelText('Tarvel').map((one) => one.getAttribute('aria-selected'));
    await until(() => expect(marks()).toEqual(['false', 'true']));
    expect(tarvel().deviceInfo.macAddress).toBe(family.scale.macAddress);
  });

  test.each([
    [500, '/master', true],
    [500, '/users', true],
    [404, '/users', false],
  ])('after a %i to %s the scale is kept: %s', async (answer, path, isKept) => {
    await open('scale');
    await until(() =>
      expect(service.journal.some((sent) => sent.path.includes('/battery'))).toBe(true),
    );
    service.faults.push({ path, answer, times: 9 });
    await press('DEVICE MANAGEMENT');
    if (isKept)
      await until(() =>
        expect(screen.getByLabelText('Users').getAttribute('aria-busy')).not.toBe('true'),
      );
    await until(() => expect(!!tarvel().userInfo.scaleRoleInfo.userKey).toBe(isKept));
  });

  test("the users' page doesn't open with a list that is being read anew", async () => {
    await openDevices('scale');
    atService()!.members = atService()!.members.filter(({ userIndex }) => userIndex !== 3);
    // Nothing is awaited between these two, so no answer can come before the press.
    act(() => void appEvents.emit('profileRemoved'));
    fireEvent.click(screen.getByLabelText('Users'));
    await openUsers();
    await find('ANNA');
    expect(screen.queryByLabelText('TIM')).toBeNull();
  });

  test('the master removes by slot, and a hand-over that broke off only has the leaving left', async () => {
    const { topics } = await openDevices('scale');
    await openUsers();
    await press('ZOE', 'OK');
    await until(() => expect(screen.queryByLabelText('ZOE')).toBeNull());
    expect(slots()).toEqual([1, 2, 3, 5]);

    refuse('/users/1', 'DELETE');
    await press('ROBIN');
    await find(/^Before you can delete/);
    await press('TIM', 'OK');
    await answered();
    expect(tarvel().userInfo.isAdmin).toBe(false);
    refuse('/users/1', 'DELETE');
    await press('ANNA', 'OK');
    await answered();
    await press('Close');
    await gone(/^Before you can delete/);
    await press('ROBIN');
    await find(/^Before you can delete/);
    await press('ANNA', 'OK');
    await until(() => expect(topics()).toEqual([]));
    expect(atService()?.members.map(({ master }) => master)).toEqual([false, true, false]);
    const handOvers = service.journal.filter(({ path }) => /\/users\/\d\/master/.test(path));
    expect(handOvers).toHaveLength(1);
    expect(tarvel().deviceInfo.macAddress).toBeUndefined();
  });

  test('a master who skips the set-up of a second scale is still the master of the first', async () => {
    await openDevices('scale');
    await press(family.scale.deviceName!);
    await find('RENAME');
    act(
      () => void stateStore.dispatch(navigateAction('SetupByRole', { params: { goBack: true } })),
    );
    await press(/^skip$/i);
    await gone("I DON'T HAVE A DEVICE YET");
    await find('RENAME');
  });

  test('a master who is alone just leaves', async () => {
    await openDevices('scale alone');
    await openUsers();
    await press('ROBIN', 'OK');
    await gone('SELECT THE PROFILE YOU WISH TO DELETE');
    expect([slots(), tarvel().deviceInfo.macAddress]).toEqual([[], undefined]);
  });

  test('a reset can be closed without the permission, says how it failed, and reaches scale and service', async () => {
    const { phone } = await openDevices('scale');
    await press(family.scale.deviceName!, 'RESET');
    await find(/^Are you sure you want to reset/);
    phone.permissions.set('Nearby devices', 'denied');
    await press('Close');
    await gone(/^Are you sure you want to reset/);
    phone.permissions.set('Nearby devices', 'granted');

    const reset = () => press('RESET', 'OK', 'OK');
    phone.scales.link.mishap = 'refuses';
    await reset();
    await find('Reset Tarvel fail, Please retry.');
    await press('OK');
    await reset();
    await find('Your account is no longer associated with the scale.');
    await press('OK');
    await until(() => expect(tarvel().deviceInfo.macAddress).toBeUndefined());
    expect([atService(), phone.scales.inHand.memory.users]).toEqual([undefined, []]);
  });

  test('the city is picked with its position, and refused screens fall back to those last saved', async () => {
    await openDevices('scale');
    await press(/^Location: /);
    fireEvent.change(await find('Search'), { target: { value: 'New Y' } });
    await press(/^New York/);
    await find('Location: New York');
    expect(atService()?.info.longitude).toBeCloseTo(-74, 0);

    await press('Screens selection');
    await find('CUSTOMIZE YOUR SCALE');
    await answered();
    await press('Bone mass', 'OK');
    await find('SUCCESSFUL');
    expect(atService()?.screens).toMatchObject({ bone: false, sinew: true, weather: true });
    expect(atService()?.screens).not.toHaveProperty('weight');
    await press('OK');
    await gone('CUSTOMIZE YOUR SCALE');

    refuse('/settings', undefined, 2);
    await press('Screens selection', 'Weather', 'OK', 'Try again');
    const ticks = await Promise.all(['Bone mass', 'Weather'].map(find));
    expect(ticks.map((tick) => tick.getAttribute('aria-checked'))).toEqual(['false', 'true']);
  });
});

test('app and scale change their unit together, and a switch that the service refuses goes back with its topic', async () => {
  const { topics } = await open('scale');
  refuse('/weightUnit');
  await press('ADVANCED SETTINGS', 'Weight, KG', 'LB');
  await find('Failed.');
  await press('Weight, KG', 'LB');
  await find('Weight, LB');
  expect(atService()?.info.weightUnit).toBe('LB');
  expect(stateStore.getState().local).toMatchObject({
    unit: 'IMPERIAL',
    weatherConfig: { units: 'Fahrenheit' },
  });

  refuse('/notifications', 'PUT');
  await press('Reminders');
  await find('Failed.');
  expect(tarvel().smartNotificationStatus.reminder).toBe(1);
  await until(() => expect(topics()).toContain('tarvel-firmware'));
  await press('Reminders', 'Confirmation sound');
  await until(() => expect([topics(), atService()?.sound]).toEqual([['tarvel'], true]));
});

test('app and service agree on the switches, whatever answers late and whatever is refused', async () => {
  await open('scale');
  const late = service.hold('/notifications');
  await press('ADVANCED SETTINGS');
  await late.reached;
  await press('Goal achieved');
  late.release();
  const held = () => service.production.of(scaleProfile).notifications.get(robin.id);
  await until(() => expect(held()?.goal).toBe(false));

  refuse('/notifications', 'PUT', 1);
  const pressed = await Promise.all(['New weigh-in', 'Progress'].map(find));
  act(() => pressed.forEach((one) => fireEvent.click(one)));
  await find('Failed.');
  await until(() => expect(held()).toMatchObject({ measurement: true, progress: false }));
  await answered();
  expect(Object.values(tarvel().smartNotificationStatus)).toEqual([1, 0, 0, 1]);
});

test('the choices for Apple Health stay when the page is confirmed before it has read them', async () => {
  vi.spyOn(APPLE_HEALTH_TOOL, 'firstUseAppleHealth').mockResolvedValue();
  await open('scale', 'ios');
  await APPLE_HEALTH_TOOL.choose({ HKQuantityTypeIdentifierHeartRate: false });
  vi.spyOn(APPLE_HEALTH_TOOL, 'getCombinePermissions').mockReturnValueOnce(new Promise(() => {}));
  act(() => offerAppleHealth());
  await find(/^Allow Quillmor/);
  await press('OK');
  await gone(/^Allow Quillmor/);
  expect(Object.values(await APPLE_HEALTH_TOOL.getInitLocalPermissionRecords())).toEqual([
    1, 1, 1, 0,
  ]);
});

describe('Mira, who has weighed herself, signs in on an iPhone', () => {
  const run = (operation: StoreOperation<unknown>) =>
    act(async () => void (await stateStore.dispatch(operation)));
  const hers = { id: 'hers', datetime: `${today()}T00:00:00+00:00`, weight: 61 };
  const exported = [{ kind: HealthKitType.Weight, value: 61 }];

  async function signIn(weighIn = hers) {
    const resident = { ...robinOnScale, account: mira.id, pseudonym: 'MIRA' };
    service.production.of(scales).settle({ ...family, residents: [resident] });
    service.production.of(weighIns).of(mira.id).push(weighIn);
    await run(selectDeviceCategory(IOT_DEVICES));
    await run(emailAuthAction(mira.email, mira.password));
    await settled();
  }

  const signOutAndDamage = (): StoreOperation => (dispatch) => {
    dispatch(signOut());
    thePhone().disk.damaged.add(DATABASE);
    AppDatabase.open();
  };

  test('as the first one, and Apple Health gets what she chose once, also after the app was installed anew', async () => {
    enterScene(service, 'first start', { os: 'ios' });
    const held = () => appleHealthOf(thePhone()).entries();
    await startApp('SKIP');
    // Until somebody signs in, that of the test before may still be open.
    AppDatabase.open();
    await signIn();
    await until(() => expect(held()).toMatchObject(exported));
    await APPLE_HEALTH_TOOL.choose({ HKQuantityTypeIdentifierHeartRate: false });
    await APPLE_HEALTH_TOOL.gotoSync();

    await endApp();
    // Apple Health and the keychain outlive the app.
    const { disk } = moveToNewPhone();
    disk.texts.clear();
    disk.files.delete(DATABASE);
    await startApp('SKIP');
    const later = { id: 'later', datetime: `${today()}T00:01:00+00:00`, weight: 62, hr: 70 };
    await signIn(later);
    await until(() => expect(held().map(({ value }) => value)).toEqual([61, 62]));
  });

  test.each([
    ['has signed out', signOut],
    ['has deleted their account', closeAccountAction],
    ['has signed out before the database was damaged', signOutAndDamage],
  ])('after somebody who %s, and is asked first', async (_, leave) => {
    const { phone } = await open('scale', 'ios');
    const held = () => appleHealthOf(phone).entries();
    await run(leave());
    await signIn();
    await find(/^Allow Quillmor/);
    await APPLE_HEALTH_TOOL.gotoSync();
    expect(held()).toEqual([]);

    await press('Back', 'SETTINGS', 'ADVANCED SETTINGS', 'Sync to Apple health app', 'OK');
    await gone(/^Allow Quillmor/);
    expect(held()).toMatchObject(exported);
  });
});

test('a weigh-in of the morning stays in Apple Health after a flight to the west', async () => {
  vi.stubEnv('TZ', 'Pacific/Kiritimati');
  const morning = { id: 'morning', datetime: `${today()}T00:00:00+14:00`, weight: 78 };
  const { phone } = await open('scale', 'ios', () => void ledger().push(morning));
  await APPLE_HEALTH_TOOL.gotoSync();
  // It is yesterday there, at whatever hour this runs.
  vi.stubEnv('TZ', 'Pacific/Pago_Pago');
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(appleHealthOf(phone).entries()).toMatchObject([{ value: 78 }]);
});

test('a weigh-in stays in Apple Health when another of its minute is deleted', async () => {
  const kept = { id: 'kept', datetime: `${today()}T00:00:00+00:00`, weight: 80, hr: 61 };
  const wrong = { ...kept, id: 'wrong', weight: 90 };
  const held = () => appleHealthOf(thePhone()).entries();
  await open('scale', 'ios', () => {
    appleHealthOf(thePhone()).refuse('HeartRate', true);
    ledger().push(kept, wrong);
  });
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(held()).toMatchObject([{ value: 80 }, { value: 90 }]);
  ledger().pop();
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(held()).toMatchObject([{ value: 80 }]);

  // Another is deleted here before it was exported.
  const data = [{ day: today(), measurements: [wrong] }];
  await APPLE_HEALTH_TOOL.removeData([{ average: 0, change: 0, weighIns: 1, data }], 'wrong');
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(held()).toMatchObject([{ value: 80 }]);
});

test('a weigh-in that is deleted while Apple Health is off is gone once it is on again', async () => {
  const wrong = { id: 'wrong', datetime: `${today()}T00:00:00+00:00`, weight: 90 };
  await open('scale', 'ios', () => ledger().push(wrong));
  await APPLE_HEALTH_TOOL.gotoSync();
  const health = appleHealthOf(thePhone());
  const isOff = (off: boolean) => {
    for (const kind of ['BodyMass', 'BodyMassIndex', 'BodyFatPercentage', 'HeartRate'] as const)
      health.refuse(kind, off);
  };
  isOff(true);
  ledger().pop();
  const data = [{ day: today(), measurements: [wrong] }];
  await APPLE_HEALTH_TOOL.removeData([{ average: 0, change: 0, weighIns: 1, data }], 'wrong');
  isOff(false);
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(health.entries()).toEqual([]);
});

test("unknown weigh-ins that can't be read aren't shown as none", async () => {
  await open('scale');
  refuse('/measurements/up-to');
  await press('ADVANCED SETTINGS', 'Assign weigh-ins');
  const count = (await find('Weigh-ins')).nextSibling?.textContent;
  expect(count).toBe('--');
});

test('whoever leaves the first offer of Google Fit has declined', async () => {
  await open('scale');
  act(() => {
    stateStore.dispatch(AppActions.googleFitStatus({ isFirstUse: true }));
    stateStore.dispatch(navigateAction('SyncToGoogleFit'));
  });
  await press('Back');
  expect(tarvel().googleFitStatus).toEqual({ weight: 0, heartRate: 0, isFirstUse: false });
});

test('Apple Health gets what is allowed and chosen, once, and nothing that was deleted', async () => {
  // The dashboard's own offer would come a second after its opening, in the middle of this.
  vi.spyOn(APPLE_HEALTH_TOOL, 'firstUseAppleHealth').mockResolvedValue();
  const { phone } = await open('scale', 'ios');
  const health = appleHealthOf(phone);
  const held = () =>
    health
      .entries()
      .map(({ kind, value }) => `${HealthKitType[kind]} ${value}`)
      .sort();
  const weighIn = (id: string, weight: number, more = {}) => {
    const one = { id, datetime: `${today()}T00:0${ledger().length}:00+00:00`, weight, ...more };
    ledger().push(one);
    return one;
  };
  // The dashboard's own export has to be over.
  await until(() =>
    expect(service.journal.some(({ path }) => path.includes('/60/days/'))).toBe(true),
  );
  await APPLE_HEALTH_TOOL.gotoSync();

  health.refuse('HeartRate', true);
  health.failNext('BodyFatPercentage');
  weighIn('kept', 80, { fat: 23.5, bmi: 0, hr: 61 });
  const deleted = weighIn('deleted', 90);
  await expect(APPLE_HEALTH_TOOL.gotoSync()).rejects.toThrow();
  ledger().pop();
  const inPounds = [{ day: today(), measurements: [{ ...deleted, weight: 198.4 }] }];
  await Promise.all([
    APPLE_HEALTH_TOOL.removeData(
      [{ average: 0, change: 0, weighIns: 1, data: inPounds }],
      'deleted',
    ),
    APPLE_HEALTH_TOOL.gotoSync(),
    APPLE_HEALTH_TOOL.gotoSync(),
  ]);
  expect(held()).toEqual(['BodyFatPercentage 0.235', 'Weight 80']);

  weighIn('later', 81, { bmi: 24, hr: 62 });
  offerAppleHealth();
  await find(/^Allow Quillmor/);
  await until(async () => expect((await find('BMI')).getAttribute('aria-checked')).toBe('true'));
  // The rows have to hear of their ticks before a press.
  await act(async () => {});
  await press('Weight', 'Heart Rate');
  expect((await find('Weight')).getAttribute('aria-checked')).toBe('false');
  await find(/^In order to allow/);
  await press('OK', 'OK');
  await gone(/^Allow Quillmor/);
  expect(Object.values(await APPLE_HEALTH_TOOL.getInitLocalPermissionRecords())).toEqual([
    0, 1, 1, 0,
  ]);
  expect(held()).toEqual(['BMI 24', 'BodyFatPercentage 0.235', 'Weight 80']);

  // Deleted elsewhere, or just before the app ended.
  ledger().splice(
    ledger().findIndex(({ id }) => id === 'kept'),
    1,
  );
  await APPLE_HEALTH_TOOL.gotoSync();
  expect(held()).toEqual(['BMI 24']);
});
