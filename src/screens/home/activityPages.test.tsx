import { act, fireEvent, renderHook, screen, waitFor, within } from '@testing-library/react';
import dayjs from 'dayjs';
import { afterAll, beforeAll, expect, onTestFinished, test } from 'vitest';
import { DATETYPE } from '@/app/config/activityTypes';
import { request } from '@/app/net/request';
import { credentials } from '@/app/store/credentials';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import { press, settled } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { spanOf } from '@/sync/periods/spanOf';
import { thePhone } from '../../../sim/testing/phone';
import { enterScene } from '../../../sim/testing/scene';
import { startService } from '../../../sim/testing/service';
import { webPage } from '../../../sim/testing/webPage';
import { positionAnswer } from './community/positionAnswer';
import { WHOLE_DAY } from './summary/charts/axes';
import { useZoom } from './summary/charts/useZoom';
import { piecesOf } from './workouts/detail/Statistics';

const OFFLINE = 'Network is unavailable, please try again later';

let service: Awaited<ReturnType<typeof startService>>;
beforeAll(async () => {
  service = await startService();
  // Only browsers lay pages out.
  HTMLElement.prototype.getBoundingClientRect = () => new DOMRect(0, 0, 375, 420);
});
afterAll(() => service.close());

async function open(name: string) {
  enterScene(service, name, { os: 'ios' });
  onTestFinished(async () => void (await ble.unPair('the test is over')));
  await startApp();
}

const asked = (part: string) => service.journal.filter(({ path }) => path.includes(part));

test('a chart returns to its whole range exactly when its period or its values change', () => {
  const week = { span: spanOf(['2024-03-03'], DATETYPE.WEEK), y: 36.5 };
  const { result, rerender } = renderHook(
    ({ span, y }) => useZoom(span, [{ x: 0, y }], WHOLE_DAY),
    {
      initialProps: week,
    },
  );
  const staysZoomed = (next: typeof week) => {
    rerender(week);
    act(() => result.current.onRange([60, 120]));
    rerender(next);
    return result.current.range !== WHOLE_DAY;
  };
  const others = [
    { ...week },
    { ...week, y: 37 },
    { ...week, span: spanOf(['2024-03-10'], DATETYPE.WEEK) },
  ];
  expect(others.map(staysZoomed)).toEqual([true, false, false]);
});

test.each([
  [1005, '1|005|kcal'],
  [1234.5600000001, '1|234.56|kcal'],
  [999.999, '1|000|kcal'],
  [5.23, '5.23|kcal'],
  [[45, 0] as const, '45|min|0|s'],
])('the figure %j is set as %s', (value, shown) => {
  expect(
    piecesOf({ value, unit: 'kcal' })
      .map(([text]) => text)
      .join('|'),
  ).toBe(shown);
});

async function openWorkouts() {
  const avatar = screen.getByTestId('avatar');
  fireEvent.mouseDown(avatar);
  fireEvent.mouseUp(avatar);
  return within(await screen.findByLabelText('Workouts'));
}

test('a month that could not be read says so, is asked again, and once only', async () => {
  await open('dashel');
  const list = await openWorkouts();
  const month = (await list.findAllByText(/^[A-Z]+ 20\d\d$/))[5] as HTMLElement;
  await waitFor(() => expect(list.queryByText('Loading...')).toBeNull());

  service.faults.push({ path: '/v1/sport/startTime', answer: 500 });
  await press(month);
  await list.findByText(OFFLINE);
  const empty = () => list.queryAllByText('No workouts this month').length;
  const [asks, empties] = [asked('/v1/sport/startTime').length, empty()];

  const answer = service.hold('/v1/sport/startTime');
  for (let presses = 0; presses < 4; presses += 1) await press(month);
  answer.release();
  await waitFor(() => expect(empty()).toBe(empties + 1));
  expect(asked('/v1/sport/startTime')).toHaveLength(asks + 1);
});

test('months and charts of workouts that were opened without a network are read when there is one', async () => {
  await open('dashel');
  const network = (state: 'on' | 'off') => act(async () => thePhone().network.set(state));
  await network('off');
  const list = await openWorkouts();
  await press((await list.findAllByText(/^[A-Z]+ 20\d\d$/))[0] as HTMLElement);
  expect(list.queryAllByText(OFFLINE)).toHaveLength(2);
  await network('on');
  await settled();
  expect(list.queryByText(OFFLINE)).toBeNull();
  expect(asked('/v1/sport/startTime')).toHaveLength(2);

  await network('off');
  await press(list.getAllByText('RUNNING')[0] as HTMLElement);
  expect(screen.queryByText('PACE')).toBeNull();
  await network('on');
  await screen.findByText('PACE');
  const reads = asked('/v1/sport/').length;
  await network('off');
  await network('on');
  await settled();
  expect(asked('/v1/sport/')).toHaveLength(reads);
});

test('details that were opened without a network are read when there is one', async () => {
  await open('watch away');
  await act(async () => thePhone().network.set('off'));
  const yesterday = String(dayjs().subtract(1, 'day').date());
  await press(within(screen.getByLabelText('DAY')).getByText(yesterday), 'STEPS');
  expect(document.body.textContent).toContain('ACHIEVED--%GOAL7000');
  await act(async () => thePhone().network.set('on'));
  await waitFor(() => expect(document.body.textContent).toMatch(/ACHIEVED[1-9]\d*%GOAL10000/));
});

test('details without a network show the total that the home page has', async () => {
  await open('watch');
  await screen.findByText('Corvik³');
  thePhone().devices.get('Corvik3 0417').walk(700);
  const total = await screen.findByText('700');
  await act(async () => thePhone().network.set('off'));
  await press(total);
  expect(document.body.textContent).toContain('ACHIEVED10%GOAL7000');
});

test('nights that cannot be read are not shown as sleepless', async () => {
  await open('watch');
  const today = String(new Date().getDate());
  await press(within(screen.getByLabelText('DAY')).getByText(today), 'WEEK', '1');
  await waitFor(() => expect(screen.queryByText('MONTH')).toBeNull());
  await act(async () => thePhone().network.set('off'));
  await press('HOURS');
  expect(document.body.textContent).toContain('SUN--MON--');
});

test('the community hands over tokens without loading again, opens with the present ones, and shows REFRESH when it is refused', async () => {
  await open('watch');
  await press(screen.getByLabelText('Community'));
  const page = await webPage('Community page');
  expect(stateStore.getState().cache.cacheTab).toBe('Community');
  const loads = asked('/web/community/');
  expect(loads.at(-1)?.path).toMatch(
    /master\/index.html\?client_id=\d+&token=\*\*\*&refresh_token=\*\*\*$/,
  );

  for (const text of ['[1,2]', '%E0%A4%A', '{"type":"BACK"}', 'null']) page.post(text);
  page.send('NEW_TOKEN_RECEIVED', { access_token: 'half a set' });
  const renewed = service.production.renew(credentials.get('refreshToken'));
  page.send('NEW_TOKEN_RECEIVED', renewed);
  expect(credentials.get('accessToken')).toBe(renewed?.access_token);
  expect(screen.getByTitle('Community page')).toBe(page.frame);

  await press(screen.getByLabelText('Community'));
  const anew = await webPage('Community page');
  expect(anew.frame.srcdoc).toContain(`&token=${renewed?.access_token}&`);

  service.faults.push({ path: '/web/community/', answer: 500 });
  await press(screen.getByLabelText('Community'));
  await press(await screen.findByText('REFRESH'));
  await webPage('Community page');
  expect(asked('/web/community/')).toHaveLength(loads.length + 3);
});

test('the community is opened anew once the app has renewed its tokens', async () => {
  await open('watch');
  await press(screen.getByLabelText('Community'));
  await webPage('Community page');
  await press(screen.getByLabelText('Home'));
  await act(() => request.refreshToken());
  await press(screen.getByLabelText('Community'));
  const { frame } = await webPage('Community page');
  expect(frame.srcdoc).toContain(credentials.get('accessToken'));
});

test('in China the position comes from Baidu, or not at all', async () => {
  await open('china');
  // Whoever asks while Google is silent waits for what comes of it.
  await waitFor(() => expect(asked('address=Taipei')).not.toHaveLength(0));
  const beijing = { isGoogle: false, latitude: 39.90403, longitude: 116.407526 };
  expect(await positionAnswer()).toEqual({ code: 1, data: beijing });
  service.faults.push(
    { path: '/location/ip', answer: 'text' },
    { path: '/location/ip', answer: 500 },
  );
  expect(await positionAnswer()).toMatchObject({ code: 0 });
  expect(await positionAnswer()).toBeUndefined();
});

test('an iPhone tells the community its place once its owner was asked, for a page in sight', async () => {
  await open('watch');
  const placeOf = async (isInSight: boolean) => (await positionAnswer(isInSight)) ?? {};
  const [geneva, zurich] = [{ latitude: 46.204391 }, { latitude: 47.3769 }];
  expect(await placeOf(false)).toMatchObject({ data: geneva });
  expect(await placeOf(true)).toMatchObject({ data: zurich });
});
