/*
 * Runs the commands of ble against a simulated Halvo, connected anew before each test. Most checks
 * compare the calls the watch got or its memory with what the app shows or stores. A call is made
 * to fail with nextCall, which shows for each command whether a refusal is swallowed, reported or
 * turned into an answer.
 */
import type { ReactElement } from 'react';
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import { CustomWatchButtonsType, CustomWatchButtonWhichOne } from '@/app/config/watchButtons';
import { WeatherType } from '@/app/config/WeatherType';
import { toasts } from '@/ui/overlays/layers';
import type { Device } from '../../../sim/devices/Device';
import { thePhone } from '../../../sim/testing/phone';
import { ble } from '../ble';
import { connected } from '../testing/connected';

let watch: Device;
let store: Awaited<ReturnType<typeof connected>>;

beforeEach(async () => {
  watch = thePhone().devices.get(DeviceType.Halvo);
  store = await connected(watch);
});
afterEach(() => ble.unPair('the test is over'));

// The watch's duration is kept as time in the settings, and the change arrives without the app
// asking for it.
it('shows what is changed on the watch', () => {
  watch.change({ wristFlick: false, screenTimeOut: { level: 2, duration: 60 } });
  expect(store.getState().cache.settings).toMatchObject({
    wristFlick: { isEnable: false },
    screenTimeOut: { level: 2, time: 60 },
  });
});

it('takes a picture at each press of the shutter, and tells the watch of those that were taken', async () => {
  const taken: string[] = [];
  const camera = vi.fn(async () => {
    // Runs at the start of each picture: as many answers as pictures taken so far means that the
    // watch heard of the last one before the next began.
    expect(watch.got('responseTakePhoto')).toHaveLength(taken.length);
    taken.push('picture');
  });
  await ble.registerTakePhoto(camera);
  watch.pressShutter();
  await vi.waitFor(() => expect(watch.got('responseTakePhoto')).toEqual([[true]]));

  // Of these two presses the first fails and gets no answer, while the second still works. That
  // makes two answers for three presses.
  camera.mockRejectedValueOnce(new Error('The camera is busy'));
  watch.pressShutter();
  watch.pressShutter();
  await vi.waitFor(() => expect(watch.got('responseTakePhoto')).toHaveLength(2));

  ble.removeTakePhotoListener();
  watch.pressShutter();
  // Three calls are the two pictures and the failure; the press after the removal adds none.
  expect(camera).toHaveBeenCalledTimes(3);
});

// A refusal isn't thrown to the caller; it only shows as the second toast.
it('says whether the watch took the face', async () => {
  const said = () => toasts.shown().map(({ element }) => (element as ReactElement<object>).props);
  await ble.setWatchfaceConfig(4);
  expect(watch.memory.watchFace).toBe(4);
  watch.nextCall('fails', 'setWatchFace');
  await ble.setWatchfaceConfig(5);
  expect(said()).toEqual([{ text: 'succeed' }, { text: 'failed' }]);
});

it('sends a forecast until the watch took it, then only another one', async () => {
  const today = {
    ...{ date: '2024-05-07', currentTemp: 14, minTemp: 9, maxTemp: 17 },
    ...{ isDegreeOrFahrenheit: true, weatherType: WeatherType.SUNNY },
  };
  // Waits for the watch's memory too, and not only for setWeather to return. When the same date is
  // sent again, the wait is over at once.
  const send = async (date: string) => {
    await ble.setWeather([{ ...today, date }], 'Geneva');
    await vi.waitFor(() => expect(watch.memory.weather.days[0]?.date).toBe(date));
  };
  watch.nextCall('fails', 'setWeather');
  await ble.setWeather([today], 'Geneva');
  await send(today.date);
  await send(today.date);
  await send('2024-05-08');
  // Of four requests three went out: the refused one, its repetition and the one for the next day.
  // The third was left out, because the watch had already taken that forecast.
  expect(watch.got('setWeather')).toHaveLength(3);
});

// The stored list comes from reading the watch after a setting, not from the value that was passed
// in.
it('sets a button and reads all four anew; a refused one changes nothing', async () => {
  const { OTS_LONG, UP } = CustomWatchButtonWhichOne;
  const { FLIGHT_MODE, ALARM } = CustomWatchButtonsType;
  const saved = () => store.getState().local.customWatchButtonsValue;
  await ble.setCustomWatchButtons(OTS_LONG, FLIGHT_MODE.value);
  expect(saved()).toEqual([14, 8, 4, 19]);

  watch.nextCall('fails', 'setCustomWatchButton');
  await ble.setCustomWatchButtons(UP, ALARM.value);
  // Still the one read from the first setting: a refused setting isn't followed by another.
  expect(watch.got('getCustomWatchButtonsCallback')).toHaveLength(1);
  expect(saved()).toEqual([14, 8, 4, 19]);

  // A failed read differs from a failed setting: it empties the list. The loading count must
  // return to 0 even then, or the app would go on showing that it loads.
  watch.nextCall('fails', 'getCustomWatchButtonsCallback');
  await ble.getCustomWatchButtons();
  expect(saved()).toEqual([]);
  expect(store.getState().control.reminderLoad).toBe(0);
});

it('moves the hands: a failed setting counts as cancelled, by hand nothing stops the next step', async () => {
  watch.behave({ handsResult: AutoAdjustTimeResult.SWITCH_TO_MANUAL });
  expect(await ble.autoCalibration()).toBe(AutoAdjustTimeResult.SWITCH_TO_MANUAL);
  // No operation is named, so the failure hits whichever call comes next.
  watch.nextCall('fails');
  expect(await ble.autoCalibration()).toBe(AutoAdjustTimeResult.CANCEL);

  // Clears the calls of the calibrations above, so that only the four steps by hand are compared.
  // adjustHour fails, yet the minute and the lock still follow.
  watch.calls = [];
  watch.nextCall('fails', 'adjustHour');
  for (const step of [ble.unlockTime, ble.adjustHour, ble.adjustMin, ble.lockTime]) await step();
  const steps = ['unlockTime', 'adjustHour', 'adjustMinute', 'lockTime'];
  expect(watch.calls.map(({ operation }) => operation)).toEqual(steps);
});

it('keeps the quick replies, and tells its caller of a refusal', async () => {
  await ble.addDefaultSms('Soon');
  await ble.deleteDefaultSms(1);
  const replies = ['Call you later', 'In a meeting', 'Yes, gladly', 'Sorry, not today', 'Soon'];
  expect(await ble.getDefaultSms()).toEqual(replies);
  // Only five replies are left, so there is none at 9. The rejection reaches the caller, unlike
  // that of a refused watch face.
  await expect(ble.deleteDefaultSms(9)).rejects.toThrow();
});

// The answers stand in the order of the questions in the test. Ranges are compared by their length
// alone and buttons by their values; undefined means that the model offers no list of buttons.
it.each([
  [DeviceType.Halvo, [true, true, 12, [], [17, 19, 18, 0]]],
  [DeviceType.VirellPlus, [false, false, 4, [1200, 1439, 360, 720], undefined]],
])('knows what the pages of a %s can offer', async (type, answers) => {
  await connected(thePhone().devices.get(type));
  const functions = await ble.getCustomWatchButtonsType(true);
  expect([
    await ble.isSupportSleepSwitch(),
    await ble.isSupportInactivityWeekRepeatMode(),
    (await ble.getInActivityAfterRange())?.length,
    await ble.getSleepBeginEndTimeSelectionRangeConfig(),
    functions?.map(({ value }) => value),
  ]).toEqual(answers);
});

// Promise.all would reject if one question failed, so this also proves that none does.
// autoCalibration answers undefined here, whereas a connected watch that fails gives CANCEL.
it('answers nothing without a watch, neither a fallback nor a failure', async () => {
  await ble.unPair('the test goes on without it');
  const questions = [
    ...[ble.isSupportSleepSwitch, ble.getInActivityAfterRange, ble.getSnoozeRange],
    ...[ble.getSoundMode, ble.getDefaultSms, ble.autoCalibration, ble.getCustomWatchButtonsType],
  ];
  expect(await Promise.all(questions.map((ask) => ask()))).toEqual(questions.map(() => undefined));
});
