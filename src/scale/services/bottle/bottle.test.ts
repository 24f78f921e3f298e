// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { thePhone } from '../../../../sim/testing/phone';
import { signIn } from '../../../../sim/scenes/parts/signIn';
import { robin } from '../../../../sim/scenes/parts/people';
import { Period } from './client';
import { bindEbroltAction, checkFirmwareVersion } from './device';
import {
  getHistoryDrinkAction,
  storeBottleGoalAction,
  uploadDrinkRecoderAction,
  uploadSevenDaysStepsAction,
} from './drinks';
import { recommendDrinkByWeight } from './units';

let app: ReturnType<typeof appWithoutScreens>;
/**
 * Each request of the running test in the order it was made, so that tests can check both what was
 * sent and how often.
 */
let sent: [line: string, body: unknown][];
/** By the beginning of a request's line; anything else is answered 204. */
let answers: Record<string, object>;

beforeEach(async () => {
  // Only Date is faked, at local noon on 9 March 2024 (months count from 0). Real timers keep
  // running for whatever waits on them.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 2, 9, 12) });
  signIn(thePhone(), robin);
  app = appWithoutScreens();
  // The tests dispatch only after the persisted state has been restored.
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  [sent, answers] = [[], {}];
  vi.stubGlobal('fetch', async (address: string, { method, body }: RequestInit) => {
    // Cuts the address down to what follows "/v2/" and, for the bottle's own paths, the account,
    // as in "PUT goals/of-day/2024-03-09".
    const line = `${method} ${address.replace(/.*\/v2\/(bottle\/\w+\/)?/, '')}`;
    // A request without a body is recorded with undefined, which the expectations on reads rely
    // on.
    sent.push([line, body && JSON.parse(body as string)]);
    // The first matching entry wins. An empty object counts as an answer too: it gives a 200,
    // where no entry gives a 204.
    const answer = Object.entries(answers).find(([start]) => line.startsWith(start))?.[1];
    return answer ? Response.json(answer) : new Response(null, { status: 204 });
  });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

const bottle = () => app.getState().iot.ebrolt;
const drink = (hour: number) => ({
  datetime: new Date(2024, 2, 9, hour).toISOString(),
  value: 200,
});

// 70 kg is 33 above 37; 33 / 4 rounds up to 9, and (9 + 10) / 10 gives 1.9 litres. 154 lb rounds
// to the same 70 kg, and 1.9 litres are 64 whole ounces. Below 37 kg the step turns negative: 30
// kg gives 0.9.
test.each([
  [70, 'METRIC', 1.9],
  [154, 'IMPERIAL', 64],
  [50, 'METRIC', 1.4],
  [37, 'METRIC', 1],
  [30, 'METRIC', 0.9],
] as const)('somebody of %i in %s should drink %f', (weight, unit, amount) => {
  expect(recommendDrinkByWeight(weight, unit)).toBe(amount);
});

test('only drinks from the last known one on are sent, and no deleted one', async () => {
  app.dispatch(AppActions.ebroltIntakes([{ ...drink(10), isDelete: true }]));
  answers = {
    'GET data/last': drink(9),
    'POST data': {},
    'GET data/of-day/2024-03-09/?unit=ml': { data: [{ intakes: [{ ...drink(11), id: 'B' }] }] },
  };
  expect(await app.dispatch(uploadDrinkRecoderAction([drink(8)]))).toBe(true);
  // The drink at 8 is older than the last known one at 9, so the question for that one is the sole
  // request.
  expect(sent).toHaveLength(1);
  expect(await app.dispatch(uploadDrinkRecoderAction([8, 9, 10, 11].map(drink)))).toBe(true);
  // The drink at 9 goes again because the limit is inclusive, 8 is too old and 10 is marked as
  // deleted in the store.
  expect(sent[2]).toEqual(['POST data', { unit: 'ml', data: [drink(9), drink(11)] }]);
  expect(bottle().intakes['2024-03']).toMatchObject([{ isDelete: true }, { id: 'B' }]);
});

test('goals go in millilitres and are read back; a history without a date is not asked for', async () => {
  answers = { 'GET goals/of-month/2024-03?unit=ml': { data: [2300] } };
  expect(await app.dispatch(storeBottleGoalAction(2.3, 'ml'))).toBe(true);
  // The PUT has no entry in the answers, so its 204 counts as success.
  expect(sent[0]).toMatchObject(['PUT goals/of-day/2024-03-09', { unit: 'ml', value: 2300 }]);
  expect(bottle().goals).toEqual({ '2024-03': [2300] });
  expect(await app.dispatch(getHistoryDrinkAction(''))).toBe(false);
  await app.dispatch(getHistoryDrinkAction('2024-03-09', 'oz', Period.WEEK, true));
  // The first two requests stored the goal and read it back. The call with the empty date added
  // none.
  expect(sent.slice(2)).toEqual([['GET data/of-week/2024-03-09/by-day?unit=oz', undefined]]);
});

test('steps are sent once an hour', async () => {
  const outcomes = [];
  // The clock moves on by 0, 59 and 1 minutes, so the third call comes exactly an hour after the
  // first.
  for (const minutes of [0, 59, 1]) {
    vi.setSystemTime(Date.now() + minutes * 60_000);
    outcomes.push(await app.dispatch(uploadSevenDaysStepsAction([])));
  }
  expect([outcomes, sent.length]).toEqual([[true, undefined, true], 2]);
});

test('a bound bottle is the one in use, and is offered firmware only when there is some', async () => {
  const found = { snNumber: 'S1', name: 'Ebrolt 1', mac: 'AA:BB', deviceObj: {} };
  expect(await app.dispatch(bindEbroltAction(found))).toBe(true);
  expect(bottle()).toMatchObject({
    deviceInfo: [{ serialNumber: 'S1', product: 'Ebrolt' }],
    lastConnectedDevice: { isConnect: true, deviceName: 'Ebrolt 1' },
  });
  // Binding doesn't wait for the topics, so the test has to.
  await vi.waitFor(() =>
    expect([...thePhone().push.topics]).toEqual(['ebrolt', 'ebrolt-firmware']),
  );
  answers = { 'GET firmwares/Ebrolt': { firmwares: [] } };
  expect([await app.dispatch(checkFirmwareVersion()), bottle().latestFirmware]).toEqual(['', {}]);
  answers = { 'GET firmwares/Ebrolt': { firmwares: [{ version: '1.2' }] } };
  expect(await app.dispatch(checkFirmwareVersion())).toBe('1.2');
});
