// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { SmartHomeScaleConfigProtocol } from '@/scale/services/link/protocols';
import { storeTarvelUserInfo, storeTarvelWifiInfo } from '@/scale/services/state/writers';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { family, unboxed, type Household } from '../../../../sim/scenes/parts/households';
import type { Fault } from '../../../../sim/service/faults';
import { atRest } from '../../../../sim/testing/atRest';
import { thePhone } from '../../../../sim/testing/phone';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { Registration, type Outcome } from './Registration';

const service = await serviceOfTheFile();
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

type Role = 'master' | 'member' | 'invited' | 'network';

/** A visit whose scale says nothing by itself. */
async function open(role: Role, faults: Fault[] = []) {
  const phone = enterScene(service, role === 'network' ? 'scale' : 'no scale yet');
  phone.permissions.ask('BLUETOOTH_SCAN');
  phone.scales.link.mishap = 'silent';
  service.faults.push(...faults.map((fault) => ({ ...fault })));
  const app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  const chosenRole = role === 'master' ? 'master' : 'member';
  const isInvitedUser = role === 'invited';
  app.dispatch(storeTarvelUserInfo({ chosenRole, isInvitedUser, invitationToken: '' }));
  app.dispatch(storeTarvelWifiInfo({ isModify: role === 'network' }));

  const timers = vi.spyOn(globalThis, 'setTimeout');
  const outcomes: Outcome[] = [];
  const visit = new Registration(app.dispatch, app.getState, (outcome) => outcomes.push(outcome));
  visit.open();
  const watchdog = timers.mock.calls.find(([, ms]) => ms === 90_000)![0] as () => void;
  const confirm = ({ scale }: Household) =>
    visit.confirm(phone.scales.find(scale.macAddress)!.record);
  return { visit, outcomes, watchdog, confirm, link: phone.scales.link };
}

const ofScale = () => service.journal.filter(({ path }) => path.includes('/tarvel/'));
const sent = () => ofScale().map(({ path }) => path.split('/').at(-1));

/** s9 is a status, e4 an event, and slot and serial are data. */
function report(word: string) {
  const data: Record<string, object> = {
    slot: { type: 0, value: 3 },
    slot0: { type: 0, value: 0 },
    serial: { type: 2, value: '310922704721' },
    noSerial: { type: 2, value: null },
  };
  const payload = data[word]
    ? { type: 2, value: data[word] }
    : { type: 'se'.indexOf(word[0]!), value: Number(word.slice(1)) };
  thePhone().emit('SmartHomeScaleConfigProtocolModule', 'ScaleConfigEvent', payload);
}

const refused = (path: string, answer: Fault['answer'] = 500): Fault => ({ path, answer });

test.each<[Role, reports: string, Outcome, Fault[]?]>([
  ['master', 's2 s1 e8 e4 slot serial s10 s11 s5 s8 s9 s0', 'done'],
  ['master', 'serial slot s9 s9 s0 s0', 'done'],
  ['master', 'slot s9 serial s0', 'done'],
  ['master', 'slot serial s9 s0', 4, [refused('/serialNumber')]],
  ['master', 'slot s9 serial', 4, [refused('/serialNumber')]],
  ['master', 'slot serial s9 s0', 4, [refused('/userIndex')]],
  ['master', 'slot noSerial s9', 4],
  ['master', 'slot0 s9 slot', 4],
  ['master', 'slot s0 s9', 3],
  ['master', 'slot s9 e3 s0', 1],
  ['master', 'slot s12 s9 s0', 1],
  ['master', 'slot e3 s0 s9', 1],
  ['master', 'slot s12 watchdog s9', 0],
  ['master', 'slot s9 watchdog', 2],
  ['master', 's-1 e0 e2 e9 watchdog', 2],
  ['member', 'e5 s0', 0],
  ['member', 'e7 e3', 0],
  ['member', 'slot serial s9 s0', 'done'],
  ['network', 's2 s1 s10 e2 s0', 'done'],
  ['network', 'serial e2 s0', 4, [refused('/serialNumber')]],
  ['network', 's10 e3 e2', 1],
])('%s: %s ends once, with %s', async (role, reports, outcome, faults) => {
  const { outcomes, watchdog, confirm, link } = await open(role, faults);
  confirm(role === 'master' ? unboxed : family);
  await vi.waitFor(() => expect(link.visit).toBeDefined());
  for (const word of reports.split(' ')) (word === 'watchdog' ? watchdog : report)(word);
  await vi.waitFor(() => expect(outcomes).not.toEqual([]));
  await atRest();
  watchdog();
  expect(outcomes).toEqual([outcome]);
  expect(sent().filter((end) => end === 'userIndex').length).toBeLessThan(2);
  expect(link.visit).toBeUndefined();
});

test.each<[Role, Household, Fault[], Outcome, last: string]>([
  ['master', family, [], 4, 'devices'],
  ['master', unboxed, [refused('/users/me')], 4, 'me'],
  ['master', unboxed, [refused('/users/me', 'text')], 4, 'me'],
  ['master', unboxed, [refused('/to-delete')], 4, 'to-delete'],
  ['member', unboxed, [], 'not set up', 'joining'],
  ['member', family, [refused('/joining')], 5, 'joining'],
  ['member', family, [refused('/users/me')], 4, 'me'],
  ['invited', family, [], 6, 'me'],
  ['invited', unboxed, [], 7, 'me'],
  ['invited', family, [refused('/devices')], 4, 'devices'],
  ['invited', family, [refused('/devices', 404)], 6, 'me'],
])('case %#: a %s whom the service stops tells the scale nothing', async (role, ...rest) => {
  const [household, faults, outcome, last] = rest;
  const register = vi.spyOn(
    SmartHomeScaleConfigProtocol,
    'connectAndRegisterNewUserWithDeleteAction',
  );
  const { outcomes, confirm } = await open(role, faults);
  confirm(household);
  await vi.waitFor(() => expect(outcomes).toEqual([outcome]));
  await atRest();
  expect([outcomes, sent().at(-1), register.mock.calls]).toEqual([[outcome], last, []]);
});

test.each([
  ['/geocode', undefined],
  ['/devices', 'devices'],
  ['/users/me', 'me'],
  ['/to-delete', 'to-delete'],
])('a visit that is left while %s is under way sends nothing more', async (path, last) => {
  const { visit, outcomes, confirm, link } = await open('master');
  const late = service.hold(path);
  confirm(unboxed);
  await late.reached;
  visit.close();
  late.release();
  await atRest();
  expect([outcomes, sent().at(-1), link.visit]).toEqual([[], last, undefined]);
});
