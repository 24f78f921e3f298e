// @vitest-environment jsdom
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { AppConstants } from '@/app/config/AppConstants';
import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import type { LocalProfile } from '@/app/store/types/local';
import { ble } from '@/device/ble';
import { ada, noel, robin, type Person } from '../../../../sim/scenes/parts/people';
import type { Fault } from '../../../../sim/service/faults';
import { atRest } from '../../../../sim/testing/atRest';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { checkEmailAvailability } from '../client/accountRequests';
import { completeAccount } from '../completeAccount';
import { emailAuthAction } from '../signIn/emailAuthAction';
import { emailRegisterAction } from '../signIn/emailRegisterAction';
import { unauthorizedAction } from '../signOut';
import { appWithoutScreens } from '../testing/appWithoutScreens';
import { asLocalProfile } from './asLocalProfile';
import { changeName, type NameChange } from './changeName';
import { checkTimezoneAndLocale } from './checkTimezoneAndLocale';
import { createNewAvatar } from './createNewAvatar';
import { updateProfileUnit } from './measures';
import { cacheProfileAction } from './profileActions';
import { registerProfileAction } from './registerProfileAction';
import { updateProfile, type ProfileChange } from './updateProfile';

const service = await serviceOfTheFile();
let app: ReturnType<typeof appWithoutScreens>;

beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
  app = appWithoutScreens();
  return () => app.end();
});

const signIn = ({ email, password }: Person) => app.dispatch(emailAuthAction(email, password));
const atService = (person: Person) => service.production.people.get(person.id)?.profile;
const measures = () => {
  const { height, heightUnit, weight, weightUnit } = app.getState().local.profile;
  return [height, heightUnit, weight, weightUnit];
};
/** What was written since the last look, by the end of its path. */
function sent(): string[] {
  const paths = service.journal
    .filter(({ method }) => method === 'PUT')
    .map(({ path }) => path.replace(/.*\/profile\/?/, ''));
  service.journal.length = 0;
  return paths.filter((path) => !path.startsWith('/'));
}

test.each<[object, Partial<LocalProfile>]>([
  [
    { height: 180, heightUnit: 'CM' },
    { height: 180, heightUnit: 'METRIC' },
  ],
  [{ height: 180 }, { height: 180, heightUnit: 'METRIC' }],
  [
    { height: 6, heightUnit: 'IN' },
    { height: 72, heightUnit: 'IMPERIAL' },
  ],
  [
    { height: 70, heightUnit: 'IN' },
    { height: 70, heightUnit: 'IMPERIAL' },
  ],
  [
    { height: 180, heightUnit: 'IN' },
    { height: 71, heightUnit: 'IMPERIAL' },
  ],
  [
    { weight: 80, weightUnit: 'LB' },
    { weight: 176, weightUnit: 'IMPERIAL' },
  ],
  [
    { weight: 150, weightUnit: 'LB' },
    { weight: 150, weightUnit: 'IMPERIAL' },
  ],
  [
    { firstname: 'Ada', height: null, dateOfBirth: '1990-02-28', gender: '' },
    { firstName: 'Ada', dateOfBirth: [1990, 1, 28] },
  ],
  [['no', 'profile'], {}],
])('the service says %j, the phone holds %j', (answer, profile) => {
  expect(asLocalProfile(answer)).toEqual(profile);
});

const entered = { firstName: 'Noel', lastName: 'Brandt', height: 191, weight: 88, country: 'DE' };

test('a profile that the service refused at the sign-up is sent after the next sign-in', async () => {
  await signIn(noel);
  app.dispatch(AppActions.cacheProfile(entered));
  service.faults.push({ path: '/profile', answer: 500 });
  await app.dispatch(registerProfileAction());
  expect(app.opened.at(-1)).toBe('SelectDevice');
  expect(atService(noel)).toBeUndefined();

  await app.dispatch(unauthorizedAction());
  await signIn(noel);
  expect(atService(noel)).toMatchObject({ firstname: 'Noel', height: 191, heightUnit: 'CM' });
  expect(app.getState().local.profile).toMatchObject(entered);

  // Then the service's word counts again.
  await app.dispatch(updateProfile({ country: 'AT' }));
  await app.dispatch(unauthorizedAction());
  await signIn(noel);
  expect(app.getState().local.profile.country).toBe('AT');
});

test('a profile that is sent late leaves the unit that was chosen since', async () => {
  await signIn(noel);
  app.dispatch(AppActions.cacheProfile(entered));
  service.faults.push({ path: '/profile', answer: 500 });
  await app.dispatch(registerProfileAction());
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  await app.dispatch(completeAccount());
  expect([app.getState().local.unit, ...measures()]).toEqual([
    'IMPERIAL',
    75,
    'IMPERIAL',
    194,
    'IMPERIAL',
  ]);
  expect(atService(noel)).toMatchObject({ height: 75, heightUnit: 'IN' });
});

test.each([
  ['the first is on its way', false],
  ['the measures of the first follow a new unit', true],
])('what is handed over anew while %s arrives', async (_, isOtherUnit) => {
  await signIn(noel);
  // Of a profile with a gap each value goes by itself.
  app.dispatch(AppActions.cacheProfile({ ...entered, lastName: '' }));
  let held = service.hold('/profile/height');
  const handedOver = app.dispatch(registerProfileAction());
  await held.reached;
  if (isOtherUnit) {
    app.dispatch(AppActions.localUnit('IMPERIAL'));
    const first = held;
    held = service.hold('/profile/height');
    first.release();
    await held.reached;
  }
  app.dispatch(AppActions.cacheProfile({ height: 178 }));
  const corrected = app.dispatch(registerProfileAction());
  await atRest();
  held.release();
  await Promise.all([handedOver, corrected]);
  expect([atService(noel)?.height, app.getState().account.lacks]).toEqual([178, []]);
});

test('what is changed in the settings before the service has the profile is no older afterwards', async () => {
  await signIn(noel);
  app.dispatch(AppActions.cacheProfile(entered));
  service.faults.push({ path: '/profile', answer: 500 });
  await app.dispatch(registerProfileAction());
  await app.dispatch(updateProfile({ height: 178 }));
  await app.dispatch(completeAccount());
  expect([atService(noel)?.height, app.getState().account.entered]).toEqual([178, undefined]);
});

test('a picture that a sign-up could not send takes no place of one that was chosen since', async () => {
  await signIn(noel);
  const picture = (name: string) => ({ uri: `data:image/jpeg,${name}`, width: 1, height: 1 });
  const { put } = request;
  const upload = vi.fn(async () => ({ code: 204 })).mockResolvedValueOnce({ code: 503 });
  const puts = vi.spyOn(request, 'put');
  puts.mockImplementation((path, more) => (/avatar$/.test(path) ? upload() : put(path, more)));
  onTestFinished(() => puts.mockRestore());

  app.dispatch(AppActions.cacheProfile(entered));
  app.dispatch(AppActions.cacheAvatar(picture('first')));
  await app.dispatch(registerProfileAction());
  await app.dispatch(createNewAvatar(picture('second')));
  await app.dispatch(completeAccount());
  expect(upload).toHaveBeenCalledTimes(2);
  expect(app.getState().local.profile.avatar).toBe(picture('second').uri);
});

const born = [1990, 1, 28];

test.each<
  [what: string, left: object, elsewhere: object | undefined, height: number, page: string]
>([
  ['is finished on another phone', { dateOfBirth: born }, { height: 191 }, 191, 'SelectDevice'],
  ['has no birthday yet', {}, undefined, 170, 'DeviceCategorySelection'],
])('a sign-up that is left and %s', async (_, left, elsewhere, height, page) => {
  await signIn(noel);
  app.dispatch(cacheProfileAction({ firstName: 'Noel', height: 170, ...left }));
  await app.dispatch(unauthorizedAction());
  const profile = elsewhere && { firstname: 'Noel', heightUnit: 'CM' as const, ...elsewhere };
  service.production.people.set(noel.id, { ...noel, profile });
  await signIn(noel);
  const { cache, local } = app.getState();
  expect([app.opened.at(-1), (profile ? local : cache).profile.height]).toEqual([page, height]);
  expect(atService(noel)).toEqual(profile);
});

test('a full disk keeps nobody whose profile was sent late from the first screen', async () => {
  await signIn(noel);
  app.dispatch(AppActions.cacheProfile(entered));
  service.faults.push({ path: '/profile', answer: 500 });
  await app.dispatch(registerProfileAction());
  await app.dispatch(unauthorizedAction());
  await atRest();
  app.opened.length = 0;
  thePhone().disk.isFull = true;
  await signIn(noel);
  await vi.waitFor(() => expect(app.opened).toEqual(['SelectDevice']));
});

test('a sign-up that was left before its goals gets its profile and time zone to the service', async () => {
  app.dispatch(AppActions.cacheProfile({ ...entered, tz: AppConstants.timeZone() }));
  await app.dispatch(emailRegisterAction('mia@example.com', 'secret'));
  await app.dispatch(unauthorizedAction());
  await app.dispatch(emailAuthAction('mia@example.com', 'secret'));
  await app.dispatch(checkTimezoneAndLocale());
  const mia = () => service.production.people.get(app.getState().account.account_id)?.profile;
  await vi.waitFor(() =>
    expect(mia()).toMatchObject({ height: 191, timezone: AppConstants.timeZone() }),
  );
});

test('a profile without a height leaves the app metric', async () => {
  await signIn(ada);
  expect([app.getState().local.unit, ...measures()]).toEqual([
    'METRIC',
    null,
    'METRIC',
    null,
    'METRIC',
  ]);
});

test('an account without a profile is asked for one, and gets none that nobody entered', async () => {
  await signIn(noel);
  expect(app.opened).toEqual(['DeviceCategorySelection']);
  expect([sent(), atService(noel)]).toEqual([[], undefined]);
});

test.each<[what: string, ProfileChange, Fault[], stored: unknown[]]>([
  ['a new height', { height: 180 }, [], [180, 'METRIC', 60, 'METRIC']],
  [
    'a refused height, beside a weight that was taken in its new unit',
    { height: 180 },
    [{ path: '/height', answer: 500 }],
    [66, 'IMPERIAL', 60, 'METRIC'],
  ],
  [
    'both refused',
    { weight: 61 },
    [
      { path: '/height', answer: 500 },
      { path: '/weight', answer: 500 },
    ],
    [66, 'IMPERIAL', 132, 'IMPERIAL'],
  ],
])('measures after %s', async (_, change, faults, stored) => {
  await signIn(robin);
  const imperial = { heightUnit: 'IMPERIAL', weightUnit: 'IMPERIAL' } as const;
  app.dispatch(AppActions.localProfile({ height: 66, weight: 132, ...imperial }));
  service.faults.push(...faults);
  await app.dispatch(updateProfile(change));
  expect(measures()).toEqual(stored);
});

test('another system converts what there is, and makes nothing of what there is not', async () => {
  await signIn(robin);
  app.dispatch(AppActions.localProfile({ height: null }));
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  service.faults.push({ path: '/weight', answer: 500 });
  sent();
  await app.dispatch(updateProfileUnit('IMPERIAL'));
  expect(measures()).toEqual([null, 'IMPERIAL', 172, 'IMPERIAL']);
  // The service was out of reach at the first time.
  for (let times = 0; times < 2; times += 1) await app.dispatch(updateProfileUnit('IMPERIAL'));
  expect(sent()).toEqual(['weight', 'weight']);
});

test('a first height without a weight, and a new name, leave nothing of units to be told', async () => {
  await signIn(ada);
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  await app.dispatch(updateProfile({ height: 68 }));
  expect(app.getState().account.lacks).toEqual([]);
  // Some profiles have one measure in each system.
  app.dispatch(AppActions.localProfile({ weight: 60, weightUnit: 'METRIC' }));
  await app.dispatch(changeName({ firstName: 'Ida' }));
  expect(app.getState().account.lacks).toEqual([]);
});

test('a height that is entered while the unit changes stays', async () => {
  await signIn(robin);
  app.dispatch(AppActions.localUnit('IMPERIAL'));
  const weight = service.hold('/weight');
  const follows = app.dispatch(updateProfileUnit('IMPERIAL', false));
  await weight.reached;
  await app.dispatch(updateProfile({ height: 75 }));
  weight.release();
  await follows;
  expect(measures()).toEqual([75, 'IMPERIAL', 172, 'IMPERIAL']);
});

test.each<[NameChange, said: string[], sent: string[]]>([
  [{ firstName: '' }, ["Your name can't be empty"], []],
  [{ lastName: '' }, ["Your surname can't be empty"], []],
  [{ firstName: 'x'.repeat(33) }, ['Names are limited to 32 characters'], []],
  [{ pseudonym: 'ab' }, ['Please input 2-5 characters with Capital Letters'], []],
  [{ pseudonym: 'ABCDEF' }, ['Please input 2-5 characters with Capital Letters'], []],
  [{ pseudonym: 'ROB' }, [], ['pseudonym']],
  [{ firstName: 'Bob' }, [], ['firstname', 'nickname']],
])('the name %j: says %j, sends %j', async (change, said, paths) => {
  await signIn(robin);
  sent();
  await app.dispatch(changeName(change));
  expect([app.said, sent()]).toEqual([said, paths]);
});

test.each([
  ['pt-BR', 'pt'],
  ['fil-PH', 'en'],
])('a phone in %s hears the messages in %s', async (locale, topic) => {
  thePhone().set({ locales: [locale] });
  await signIn(robin);
  await app.dispatch(checkTimezoneAndLocale());
  expect([...thePhone().push.topics]).toContain(topic);
  await vi.waitFor(() => expect(app.getState().local.profile.locale).toBe(locale));
  expect(atService(robin)).toMatchObject({ locale });
});

test('whatever an address holds stays one part of the path', async () => {
  await checkEmailAvailability('a/b?c#d%e+http://@example.com');
  expect(service.journal[0]).toMatchObject({
    path: '/production/v2/accounts/a%2Fb%3Fc%23d%25e%2Bhttp%3A%2F%2F%40example.com/available',
    status: 200,
  });
});

test('the watch hears of a change of the profile', async () => {
  await signIn(robin);
  const watch = thePhone().devices.get('Halvo 3F2A');
  ble.setDelaySync(true);
  await ble.connect({ device: watch.paired, log: 'test' });
  await app.dispatch(updateProfile({ height: 191 }));
  await vi.waitFor(() => expect(watch.memory.personalInfo).toMatchObject({ height: 191 }));
  await ble.unPair('the test is over');
});
