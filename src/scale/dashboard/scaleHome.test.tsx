/*
 * Runs the scale's pages in the whole app against a simulated service, and compares the screen,
 * the store and the service's ledger. One service lasts for the whole file, while `open` enters a
 * scene and leaves a single weigh-in in the ledger before the app starts. Tests then queue faults
 * or hold answers before the press or action that sends the request. The checks retry, because the
 * screen follows the requests later.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { IMPERIAL, METRIC } from '@/app/config/measurement';
import { navigateAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { stateStore } from '@/app/store/stateStore';
import { today } from '@/app/utils/dates/days';
import { press, turn } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { APPLE_HEALTH_TOOL } from '@/scale/services/health/appleHealth';
import { GOOGLE_FIT_TOOL } from '@/scale/services/health/googleFit';
import { robin } from '../../../sim/scenes/parts/people';
import { area as weighIns } from '../../../sim/service/areas/weighIns';
import { atRest } from '../../../sim/testing/atRest';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { bmiOf, isPlausible, limitsOf, newForm } from './entry/weighInForm';
import { goalType } from './goal/goal';
import { deleteWeighIn } from './history/months';
import { gaugeAngle } from './parts/ScaleProgressCircle';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => void (service = await startService()));
afterAll(() => service.close());
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const until = (check: () => void) => vi.waitFor(check);
/**
 * Dispatching inside `act` lets React apply the resulting updates before the test goes on.
 */
const run = (action: Parameters<typeof stateStore.dispatch>[0]) =>
  act(async () => void (await stateStore.dispatch(action)));
const reads = (testId: string, text: string | RegExp) =>
  until(() => expect(screen.getByTestId(testId).textContent).toMatch(text));
/**
 * Returns the service's own list, not a copy: `open` edits it in place, and later calls see what
 * the app has saved.
 */
const ledger = () => service.production.of(weighIns).of(robin.id);
const refuse = (path: string, times?: number) => service.faults.push({ path, answer: 500, times });

/** The dashboard of somebody who has weighed themself once, early today. */
async function open(os: 'android' | 'ios' = 'android', scene = 'scale') {
  // The health platforms are replaced because no device stands behind them. `submitData` is handed
  // back so that a test can count the exports.
  const submitData = vi.spyOn(GOOGLE_FIT_TOOL, 'submitData').mockImplementation(async () => {});
  vi.spyOn(APPLE_HEALTH_TOOL, 'firstUseAppleHealth').mockResolvedValue();
  enterScene(service, scene, { os });
  const weighIn = {
    id: 'only',
    datetime: `${today()}T00:00:00+00:00`,
    weight: 80.46,
    fat: 20.09,
    bmi: 24.26,
    hr: 61,
  };
  // Empties the list and puts one record in without replacing the array, which the service goes on
  // using.
  ledger().splice(0, Infinity, weighIn);
  await startApp('BMI 24.3');
  return { submitData, weighIn };
}

test('the dashboard cuts masses, exports kilograms, and forgets what it cannot read again', async () => {
  const { submitData, weighIn } = await open('android', 'scale pounds');
  // 20.09 % of 80.46 kg is about 16.16 kg, or 35.6 lb.
  screen.getByLabelText('BODY FAT 35.6 LB');
  screen.getByLabelText('BONE MASS -- LB');
  // The export has to be in kilograms although the scene shows pounds. `closeTo` allows for the
  // conversion there and back.
  expect(submitData).toHaveBeenCalledExactlyOnceWith({
    weight: expect.closeTo(80.46),
    heartRate: 61,
    recordTimestamp: Date.parse(weighIn.datetime),
  });

  await run(AppActions.bodyCompositionUnit('%'));
  await run(AppActions.googleFitStatus({ weight: 0, heartRate: 0 }));
  await press('DASHBOARD');
  // 20.09 is cut to 20.0, where rounding would show 20.1.
  await screen.findByLabelText('BODY FAT 20.0 %');
  // Pressing the open tab reads again. After a failed read the old values must give way to dashes
  // instead of passing for current ones.
  refuse('/data/last');
  await press('DASHBOARD');
  await screen.findByLabelText('BMI --');
  // Still the one export from the start: neither later refresh adds another.
  expect(submitData).toHaveBeenCalledOnce();
});

test("a chart doesn't trust the days of an earlier run, and its tab closes it", async () => {
  await open();
  const chart = () => stateStore.getState().iot.tarvel.chartMeasurements;
  // Claims that 2020 is already loaded. If the chart believed it, the old day would survive beside
  // today's.
  const stale = { '2020-01-01': [{ id: 'stale', datetime: '2020-01-01T08:00:00', weight: 1 }] };
  await run(AppActions.tarvelChartMeasurements({ $data: stale, loadedYear: [2020] }));
  await press('BMI 24.3');
  await until(() => expect(Object.keys(chart().$data)).toEqual([today()]));
  await press('What the values mean');
  await screen.findByText('25 - 29.9');
  // Two pages lie above the dashboard by now, the chart and its explanation. One press of the tab
  // has to close both, which also empties the list of loaded years.
  await press('DASHBOARD');
  await until(() => expect(chart().loadedYear).toEqual([]));
  expect(screen.queryByText('25 - 29.9')).toBeNull();
});

test('a refused weigh-in keeps its form, and a double press saves it once', async () => {
  await open();
  await press('HISTORY');
  // The same 80.46 is rounded to 80.5 in the average but cut to 80.4 in its own row.
  await reads('statistics', 'Average80.5KgChange0.0KgWeigh-ins1');
  await reads('weigh-in', '80.4Kg');
  await press('Add a weigh-in');
  // Refuses one save, so the second attempt goes through from the same open form.
  refuse('/data', 1);
  await press('OK');
  await screen.findByText('Failed.');
  const confirm = within(screen.getByRole('dialog')).getByLabelText('OK');
  // Both clicks land before React renders again. A guard in rendered state alone would let the
  // second through; it takes one that changes at once, like the ref in `useSaving`.
  await act(async () => void [1, 2].map(() => fireEvent.click(confirm)));
  await reads('statistics', 'Weigh-ins2');
  expect(ledger()).toHaveLength(2);
  expect(ledger().find(({ id }) => id !== 'only')).toMatchObject({ weight: 78, bmi: 23.5 });
  // The button left the document, so the form has closed.
  expect(confirm.isConnected).toBe(false);
});

test('a weigh-in whose answer was lost is saved once, however often it is tried', async () => {
  await open();
  await press('HISTORY');
  await press('Add a weigh-in');
  // Here the app can't tell whether its save arrived, and so reports a failure.
  service.faults.push({ path: '/data', method: 'POST', answer: 'lost' });
  await press('OK');
  await screen.findByText('Failed.');
  await press('OK');
  await reads('statistics', 'Weigh-ins2');
  // One weigh-in from `open` and one new. A third would mean that the retry was stored as a
  // separate weigh-in.
  expect(ledger()).toHaveLength(2);
});

test('the history keeps a weigh-in and the units that are newer than an answer', async () => {
  await open();
  // The hold must be in place before the tab is pressed, or the read would slip past it.
  const first = service.hold('/of-month');
  await press('HISTORY');
  await first.reached;
  await press('Add a weigh-in', 'OK');
  await reads('statistics', 'Weigh-ins2');
  // A second read is held under the new unit setting, then the units change again. Both held
  // answers are now older than what the page shows.
  const second = service.hold('/of-month');
  await run(AppActions.bodyCompositionUnit('%'));
  await second.reached;
  await run(AppActions.localUnit(IMPERIAL));
  await reads('statistics', /Lb.*Weigh-ins2/);
  for (const late of [first, second]) {
    late.release();
    // Gives the released answer time to arrive. Without this pause the next check could pass on a
    // screen that the answer hasn't reached yet.
    await atRest(1, act);
    await reads('statistics', /Lb.*Weigh-ins2/);
  }
});

test('history and goal show that they are reading, and no account without weigh-ins', async () => {
  await open();
  const late = [service.hold('/of-month'), service.hold('/trends')];
  await press('HISTORY');
  screen.getByRole('progressbar');
  // Dashes mean not read yet; a 0 here would claim that the month is empty.
  await reads('statistics', 'Weigh-ins--');
  late[0]!.release();
  await reads('statistics', 'Weigh-ins1');
  expect(screen.queryByRole('progressbar')).toBeNull();
  await press('GOAL');
  screen.getByRole('progressbar');
  late[1]!.release();
  await reads('progress', '80.4Kg');
  expect(screen.queryByRole('progressbar')).toBeNull();
});

test('a weigh-in that was deleted goes, though the month cannot be read again', async () => {
  await open();
  await press('HISTORY');
  await reads('weigh-in', '80.4Kg');
  // Nine refusals outlast repeated attempts, so the row can't vanish thanks to a fresh read.
  refuse('/of-month', 9);
  await run(deleteWeighIn(today().slice(0, 7), 'only'));
  // The count is 0 and not dashes: the month is still known, just without its weigh-in.
  await reads('statistics', 'Average--KgChange--KgWeigh-ins0');
  expect(screen.queryByTestId('weigh-in')).toBeNull();
});

test('the form copes with any profile, refuses an impossible BMI and offers no future', async () => {
  await open();
  const state = stateStore.getState();
  const form = (
    unit: typeof METRIC | typeof IMPERIAL,
    weight: number | null,
    height: number | null,
  ) => {
    const profile = { ...state.local.profile, weight, height, weightUnit: unit, heightUnit: unit };
    // Overlays the running app's state, so the profile and the units are the only things that
    // differ between the forms.
    return newForm({ ...state, local: { ...state.local, unit, profile } });
  };
  const forms = [
    form(METRIC, 70.46, 175),
    form(IMPERIAL, 154, 69),
    form(METRIC, null, null),
    form(IMPERIAL, 0, 0),
  ];
  // 70.5 / 1.75² gives 23.0. A missing or zero weight falls back to a starting value, 65.0 kg or
  // 143.0 lb, and a missing or zero height leaves the BMI undefined.
  expect(forms.map((one) => [one.weight.join('.'), bmiOf(one)])).toEqual([
    ['70.5', 23],
    ['154.0', 22.7],
    ['65.0', undefined],
    ['143.0', undefined],
  ]);
  // 5 is accepted and 65 is not. An undefined BMI passes, so a person without a known height can
  // still save.
  expect([4.9, 5, 64.9, 65, undefined].map(isPlausible)).toEqual([false, true, true, false, true]);

  const now = dayjs('2024-02-03T09:05');
  const limits = (day: string, minute: string) => {
    const { maxTime, maxDate } = limitsOf(
      { ...forms[0]!, date: [day, '1', '2024'], time: ['9', minute] },
      now,
    );
    return [...maxTime, maxDate.getDate()];
  };
  // The upper limits are exclusive: at 09:05 today the hours end before 10 and the minutes before
  // 6.
  expect(limits('3', '5')).toEqual([10, 6, 3]);
  // On an earlier day the whole clock is open. But 09:06 hasn't come yet today, so the latest date
  // on offer is the 2nd.
  expect(limits('1', '6')).toEqual([24, 60, 2]);
});

test.each([
  ['android', GOOGLE_FIT_TOOL],
  ['ios', APPLE_HEALTH_TOOL],
] as const)(
  'on %s only a deletion that the service took reaches the health platform',
  async (os, tool) => {
    const removeData = vi.spyOn(tool, 'removeData').mockImplementation(async () => {});
    await open(os);
    await press('HISTORY');
    await reads('statistics', 'Weigh-ins1');
    const remove = () => run(deleteWeighIn(today().slice(0, 7), 'only'));
    // The first deletion fails, so the weigh-in still exists on the service and the health
    // platform must keep its copy too.
    refuse('/data/only', 1);
    await remove();
    await screen.findAllByText('Failed.');
    expect(removeData).not.toHaveBeenCalled();

    await remove();
    await reads('statistics', 'Average--KgChange--KgWeigh-ins0');
    expect(removeData).toHaveBeenCalledExactlyOnceWith(
      [expect.objectContaining({ weighIns: 1 })],
      'only',
    );
  },
);

test('kilograms are never shown as pounds when the pounds cannot be read', async () => {
  await open();
  await press('GOAL');
  await reads('progress', '80.4Kg');
  // Nothing is laid out here, as in a phone's first frame, and Android ends over a text of size 0.
  expect(parseFloat(screen.getByText('ROBIN').style.fontSize)).toBeGreaterThan(0);
  await press('HISTORY');
  await reads('statistics', '80.5Kg');
  // Enough refusals for the reads of several pages. The kilogram values are still in memory, and
  // the danger is that they appear with the new unit beside them.
  refuse('/v2/tarvel', 99);
  await run(AppActions.localUnit(IMPERIAL));
  await reads('statistics', 'Average--Lb');
  expect(screen.queryByTestId('weigh-in')).toBeNull();
  await press('GOAL');
  // Anchored at the start, so the dashes must follow the name directly.
  await reads('progress', /^ROBIN--Lb/);
});

test.each([
  ['de-CH', 'ZIEL', /Kg\p{L}+\., \d+\. \p{L}+\.?[\d.]+Kg\d+\. \p{L}+\.? 20\d\d/u],
  ['pt-PT', 'OBJETIVO', /Kg\p{L}+\., \d+ de \p{L}+\.?[\d.]+Kg\d+\/\d+\/20\d\d/u],
  ['ru-RU', 'ЦЕЛЬ', /Kg\p{L}+, \d+ \p{L}+\.?[\d.]+Kg\d+\.\d+\.20\d\d/u],
])(
  'the goal page writes dates in the order of %s, the start without words that it has no room for',
  async (locale, tab, dates) => {
    // Skips `open`, so the scene's own weigh-ins supply the dates. `\p{L}` matches letters of any
    // script, Cyrillic included.
    enterScene(service, 'scale', { locales: [locale] });
    await startApp(tab);
    await press(tab);
    await reads('progress', dates);
  },
);

test('the goal is edited from any tab, and stays in its editor when it is refused', async () => {
  await open();
  // Dispatched while the dashboard is open, so the action has to change the tab as well as the
  // page.
  await run(navigateAction('EditGoal'));
  const tenths = await screen.findByLabelText('Tenths');
  await act(async () => void fireEvent.keyDown(tenths, { key: 'End' }));
  await until(() => expect(tenths.getAttribute('aria-valuetext')).toBe('.9'));
  refuse('/profile/goalWeight', 2);
  await press('OK');
  await screen.findAllByText('Failed.');
  // One press uses up both refusals. Pressing again before they are gone could meet the second
  // one.
  await until(() => expect(service.faults).toEqual([]));
  await press('OK');
  await reads('progress', '76.9Kg');
  // The wheel leaves the document after the save that succeeds, not after the refused one.
  await until(() => expect(tenths.isConnected).toBe(false));
  expect(stateStore.getState().iot.tarvel.extraProfile).toMatchObject({
    goalWeight: 76.9,
    goalWeightUnit: 'KG',
  });
  // The first argument is the present weight, the second the goal. Equal weights mean keeping, and
  // a weight of 0 counts as below the goal.
  expect([goalType(70, 65), goalType(65.3, 65.3), goalType(0, 65)]).toEqual([
    'LOSE',
    'MAINTAIN',
    'GAIN',
  ]);
});

test('a saved goal stays when it cannot be read again, and when an older answer comes late', async () => {
  await open();
  // Holds an answer that was prepared before the goal changes, to be released after the save.
  const late = service.hold('/profile');
  await press('GOAL');
  await late.reached;
  await press('EDIT GOAL');
  expect(turn('Tenths', 9)).toBe('.9');
  // Limited to GET, so the save itself gets through while reading the profile back fails.
  service.faults.push({ path: '/profile', method: 'GET', answer: 500, times: 9 });
  await press('OK');
  await reads('progress', '76.9Kg');
  late.release();
  await atRest(1, act);
  await reads('progress', '76.9Kg');
  await press('EDIT GOAL');
  // Turning by 0 just reads the wheel: the reopened editor must start from the saved goal, not
  // from the late answer.
  expect(turn('Tenths', 0)).toBe('.9');
});

test('a history that stays open over New Year reaches the new month', async () => {
  // Faking `Date` alone leaves the timers real, so the page can notice the new day by itself and
  // `waitFor` can go on polling.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date('2024-12-31T23:30') });
  await open();
  await press('HISTORY');
  const strip = await screen.findByLabelText('MONTH');
  const last = () => {
    // End moves the strip to its last month, whose name is then read from the value text.
    fireEvent.keyDown(strip, { key: 'End' });
    return strip.getAttribute('aria-valuetext');
  };
  expect(last()).toBe('December 2024');
  vi.setSystemTime(new Date('2025-01-01T00:10'));
  // The strip isn't told about the new date, hence the longer wait of up to five seconds.
  await vi.waitFor(() => expect(last()).toBe('January 2025'), 5000);
});

test('nine quick presses on the battery switch the log', async () => {
  await open();
  // The faked clock stands still, so the presses count as quick however slowly the test runs.
  vi.useFakeTimers({ toFake: ['Date'] });
  for (const said of ['Did enable logger.', 'Did disable logger.']) {
    for (let count = 1; count <= 9; count += 1) {
      // Looks before each press, the ninth included, so a message that came after eight would
      // fail. The second round shows that the count starts afresh.
      expect(screen.queryByText(said)).toBeNull();
      await act(async () => void fireEvent.click(screen.getByTestId('battery')));
    }
    await screen.findByText(said);
  }
});

test('the arc is whole degrees, and never closes', () => {
  // A percent is 3.6 degrees: 0.15 gives 0.54 and rounds to 1, 50.2 gives 180.72 and rounds to
  // 181. Values below 0 stay at 0, and from 100 on the arc stops at 359.9, since at 360 its ends
  // would meet.
  expect([-3, 0.1, 0.15, 50, 50.2, 100, 130].map(gaugeAngle)).toEqual([
    0, 0, 1, 180, 181, 359.9, 359.9,
  ]);
});
