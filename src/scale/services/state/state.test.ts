// @vitest-environment jsdom
import { expect, test, vi } from 'vitest';
import { AppActions } from '@/app/store/actions/AppActions';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import { club, family, unboxed } from '../../../../sim/scenes/parts/households';
import { robin } from '../../../../sim/scenes/parts/people';
import { area as scales } from '../../../../sim/service/areas/scale';
import { area as weighIns } from '../../../../sim/service/areas/weighIns';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { getCurrentDeviceAction, getStoredDeviceDetailsAction } from './currentScale';
import { acceptInvitationAction } from './invitations';
import { getMeasurementActionForAYearAction, getMonthlyMeasurementsAction } from './measurements';
import { pairTarvelAction } from './registration';
import {
  getTarvelSoundStatusAction,
  saveTarvelSoundStatusAction,
  updateDeviceNameAction,
} from './settings';
import { clearTarvelInfos, storeTarvelDeviceInfo, storeTarvelUserInfo } from './writers';

const service = await serviceOfTheFile();

const mac = family.scale.macAddress;

/**
 * Waits until the persisted state is back, since changes dispatched earlier could be overwritten
 * by it. The result's scale is a function because the state object is replaced on a change, and a
 * value read once would stay old.
 */
async function start(scene = 'scale') {
  enterScene(service, scene);
  const app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  return { ...app, scale: () => app.getState().iot.tarvel };
}

test.each(['scale', 'scale member', 'two scales'])(
  'in the scene %s the service tells just what the phone has',
  async (scene) => {
    const { dispatch, scale } = await start(scene);
    // Taken before the clearing below, as the phone's own version to compare the service's with.
    const { deviceInfo, userInfo } = scale();
    dispatch(clearTarvelInfos());
    await dispatch(getCurrentDeviceAction());
    // Polled, so that details arriving after the awaited action has ended still count.
    await vi.waitFor(() => expect(scale()).toMatchObject({ deviceInfo, userInfo }));
  },
);

// A 404 on either path drops the scale. The other four answers say nothing certain about it, so
// the stored one stays.
test.each([
  ['/master', 500, mac],
  ['/master', 429, mac],
  ['/master', 'none', mac],
  ['/master', 'text', mac],
  ['/master', 404, undefined],
  ['/version', 404, undefined],
] as const)('after %s answered %s the scale is %s', async (path, answer, current) => {
  const { dispatch, scale } = await start();
  service.faults.push({ path, answer });
  await dispatch(getStoredDeviceDetailsAction());
  expect(scale().deviceInfo.macAddress).toBe(current);
  // The person's key has to go together with the scale: present while the scale is kept, gone once
  // it is dropped.
  expect(Boolean(scale().userInfo.scaleRoleInfo.userKey)).toBe(Boolean(current));
});

test('answers about a scale that was left change nothing of the next', async () => {
  const { dispatch, scale } = await start('two scales');
  // This 404 would drop the current scale, as the table above shows; here it comes too late and
  // must not drop the one that follows.
  service.faults.push({ path: '/version', answer: 404 });
  // Started without awaiting, so all three are under way when the scale is swapped in the same
  // turn. Awaited one by one, they would end before the swap and the test would show nothing.
  const asked = [
    dispatch(getStoredDeviceDetailsAction()),
    dispatch(getCurrentDeviceAction()),
    dispatch(updateDeviceNameAction({ deviceName: 'Bathroom' })),
  ];
  dispatch(clearTarvelInfos());
  dispatch(storeTarvelDeviceInfo(club.scale));
  await Promise.all(asked);
  expect(scale().deviceInfo).toEqual(club.scale);
  expect(scale().userInfo).toMatchObject({ isAdmin: false, scaleRoleInfo: {} });
});

test('the scale that the service names last is passed over while it knows nobody', async () => {
  const { dispatch, scale } = await start('two scales');
  const { deviceName: name, macAddress } = unboxed.scale;
  await dispatch(pairTarvelAction({ name, mac: macAddress }));
  // Checks the setup: the unboxed scale really is the last in the service's list, so simply taking
  // the last one would give the wrong address below.
  expect(service.production.of(scales).of(robin.id).at(-1)?.info.macAddress).toBe(macAddress);
  dispatch(clearTarvelInfos());
  await dispatch(getCurrentDeviceAction());
  expect(scale().deviceInfo.macAddress).toBe(mac);
});

test('a scale that becomes current has nothing of the one before', async () => {
  const { dispatch, scale } = await start();
  // The sound status marks the old record. Merging the next scale into it would leave true behind,
  // while replacing it leaves undefined.
  dispatch(storeTarvelDeviceInfo({ ...club.scale, soundStatus: true }));
  service.faults.push({ path: '/users/me', answer: 500, times: 9 });
  await dispatch(getCurrentDeviceAction());
  await dispatch(getStoredDeviceDetailsAction());
  expect(scale().deviceInfo.macAddress).toBe(mac);
  expect(scale().deviceInfo.deviceName).not.toBe(club.scale.deviceName);
  expect(scale().deviceInfo.soundStatus).toBeUndefined();
  expect(scale().userInfo.scaleRoleInfo).toEqual({});
});

// The first two tokens send no request. Percent-encoding turns the third into one path segment,
// with / as %2F and ? as %3F, but it would leave '..' unchanged, so that one has to be held back
// altogether.
test.each([
  [undefined, []],
  ['..', []],
  ['../profile/pseudonym?x', ['..%2Fprofile%2Fpseudonym%3Fx']],
])('the token %j names no other request, and ends the invitation', async (token, sent) => {
  const { dispatch, scale } = await start('no scale yet');
  dispatch(storeTarvelUserInfo({ isInvitedUser: true, invitationToken: token }));
  await dispatch(acceptInvitationAction());
  // Any other request in the journal would show up as undefined in this list, so the check also
  // proves that nothing else was sent.
  expect(service.journal.map(({ path }) => path.split('/invitations/')[1])).toEqual(sent);
  expect(scale().userInfo).toMatchObject({ isInvitedUser: false, invitationToken: '' });
});

test('a name is stored as it was sent, and only an unexpected answer about the sound is told', async () => {
  const { dispatch, scale, said } = await start();
  await dispatch(updateDeviceNameAction({ deviceName: 'Bathroom  ' }));
  // The first ask meets the 404 and stays quiet, the second meets the 500 and gives the single
  // toast, and the third gets the service's own answer, which stores false.
  service.faults.push({ path: '/sound', answer: 404 }, { path: '/sound', answer: 500 });
  // One ask at a time, so that the two faults are met in their order.
  for (let asked = 0; asked < 3; asked += 1)
    await dispatch(getTarvelSoundStatusAction(robin.id, mac));
  expect(scale().deviceInfo).toMatchObject({ deviceName: 'Bathroom', soundStatus: false });
  expect(said).toEqual(['Failed.']);
});

test('a late answer about the sound takes back no press', async () => {
  const { dispatch, scale } = await start();
  const late = service.hold('/sound');
  const asked = dispatch(getTarvelSoundStatusAction(robin.id, mac));
  // The read must have reached the service before the press is saved; otherwise it might not be
  // the older of the two.
  await late.reached;
  await dispatch(saveTarvelSoundStatusAction(robin.id, mac, true));
  late.release();
  await asked;
  expect(scale().deviceInfo.soundStatus).toBe(true);
});

test('a month counts every weigh-in and averages those with a weight; charts get wall times', async () => {
  const { dispatch, scale } = await start('no weigh-ins');
  // The average is (70 + 71 + 69.5) / 3 = 70.1667 and the change is 69.5 - 70 = -0.5. The null has
  // no part in either, yet counts as one of the four weigh-ins. The empty fifth day adds no
  // weigh-in, but still a '--' row.
  const weights = [null, 70, 71, 69.5];
  const days = weights.map((weight, at) => ({
    day: `2020-03-0${at + 1}`,
    measurements: [{ id: `${at}`, datetime: `2020-03-0${at + 1}T23:50:00-08:00`, weight }],
  }));
  const data = [...days, { day: '2020-03-05', measurements: [] }];
  // Builds a new Response for each call, because a body can be read only once and several requests
  // follow.
  vi.spyOn(globalThis, 'fetch').mockImplementation(async () => Response.json({ data }));
  await dispatch(getMonthlyMeasurementsAction('2020-03', false));
  expect(scale().monthlyMeasurements['2020-03']).toMatchObject({
    average: expect.closeTo(70.1667, 3),
    change: -0.5,
    weighIns: 4,
  });
  expect(scale().measurementDetails['2020-03']!.map(({ weight }) => weight)).toEqual([
    ...weights,
    '--',
  ]);

  // The same year as text and as a number must end up as one entry, 2020, in loadedYear. The empty
  // fifth day gets no key, which leaves four.
  for (const year of ['2020', 2020]) await dispatch(getMeasurementActionForAYearAction(year));
  const { $data, loadedYear } = scale().chartMeasurements;
  expect([Object.keys($data).length, loadedYear]).toEqual([4, [2020]]);
  // In UTC this moment is already 07:50 on 5 March, so the expected value shows that the offset is
  // cut off and not applied.
  expect($data['2020-03-04']![0]!.datetime).toBe('2020-03-04T23:50:00');
});

test('weigh-ins that come after a sign-out reach nobody', async () => {
  const { dispatch, scale } = await start();
  // The month of the newest weigh-in, in the form 2020-03, so the held answer has something that
  // could be stored wrongly.
  const month = service.production.of(weighIns).of(robin.id).at(-1)!.datetime.slice(0, 7);
  const late = service.hold('/of-month');
  const asked = dispatch(getMonthlyMeasurementsAction(month, false));
  // Signing out before the request arrived would test a request that is never sent, not a late
  // answer.
  await late.reached;
  dispatch(AppActions.logout());
  late.release();
  await asked;
  expect(scale().monthlyMeasurements[month]).toBeUndefined();
});
