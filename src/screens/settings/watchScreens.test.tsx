/*
 * Drives the settings pages with a simulated phone and watch, and compares what the screen shows
 * with the watch's memory, its log of calls and the open routes. App tests start from `settings`,
 * which returns once the first sync is over and the list is drawn. Failures are staged with
 * `nextCall`, `failNext` or `fail` before the press that runs into them. The tables for emoji,
 * refusals and firmware call plain functions and start no app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, describe, expect, test } from 'vitest';
import { RemindAppItem } from '@/app/config/notifications';
import { AdjustMode, AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import { NavigationHelper } from '@/app/navigation/NavigationHelper';
import { stateStore } from '@/app/store/stateStore';
import { ble } from '@/device/ble';
import type { HostOS } from '@/platform/phonePort';
import type { PhoneNotifications } from '../../../sim/phone/modules/notifications';
import type { PhotoCamera } from '../../../sim/phone/modules/photoCamera';
import type { PhotoLibrary } from '../../../sim/phone/modules/photoLibrary';
import { thePhone } from '../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../sim/testing/service';
import { hasCustomButtons } from './CustomWatchButtons/hasCustomButtons';
import { refusalOf, withoutEmoji } from './PresetAnswers/answerRules';
import { found, isOn, named, press, settled, turn } from '@/root/testing/fingers';
import { startApp } from '@/root/testing/startApp';
import { enterScene } from '../../../sim/testing/scene';

const service = await serviceOfTheFile();
afterEach(() => ble.unPair('the test is over'));

/** The settings of the app, once the scene's watch has connected and was synced. */
async function settings(name = 'halvo', os: HostOS = 'android') {
  const phone = enterScene(service, name, { os });
  await startApp(/^Last sync/);
  await press('SETTINGS');
  await found('ADVANCED');
  return { phone, watch: phone.devices.linked! };
}

/**
 * The names of the open routes from the bottom up, or undefined while no navigator is registered
 * as Main. `isOnTop` simply goes on waiting then.
 */
const stack = () =>
  NavigationHelper.find('Main')
    ?.navigator.getRootState()
    ?.routes.map(({ name }) => name);
/**
 * Compares the whole stack, so a page left over below or above fails too. Without names it asks
 * that the settings themselves be on top.
 */
const isOnTop = (...names: string[]) =>
  waitFor(() => expect(stack()).toEqual(['Main', 'Settings', ...names]));
const backKey = () => act(async () => thePhone().emit('BackKey', 'press'));
const answerDialog = async (button: string) => {
  // Exactly one dialog has to be open: a second one, opened by mistake, fails here and is not
  // silently left behind.
  await waitFor(() => expect(thePhone().dialogs.open).toHaveLength(1));
  await act(async () => thePhone().dialogs.open[0]?.press(button));
  await settled();
};

describe('the hands of a Halvo', () => {
  test('are set by the crown when the watch hands over, and locked however the page is left', async () => {
    const { watch } = await settings();
    // The watch answers the automatic setting by handing over, which leads to the steps by hand.
    watch.behave({ handsResult: AutoAdjustTimeResult.SWITCH_TO_MANUAL });
    await press('ADVANCED', 'CALIBRATION');
    await found('Unlock your watch');
    await settled();
    const { MINUTE, HOUR, NONE } = AdjustMode;
    // Each row is the button to press, the text that then shows and the hand that the watch must
    // then have released. Three times OK leads to the confirmation with no hand released, three
    // times Back returns to the start, and the last OK releases the minute hand again.
    const steps = [
      ['OK', /minute hand$/, MINUTE],
      ['OK', /hour hand$/, HOUR],
      ['OK', /^Confirm to set/, NONE],
      ['Back', /hour hand$/, HOUR],
      ['Back', /minute hand$/, MINUTE],
      ['Back', 'Unlock your watch', NONE],
      ['OK', /minute hand$/, MINUTE],
    ] as const;
    for (const [button, text, hand] of steps) {
      await press(button);
      await found(text);
      await waitFor(() => expect(watch.hand).toBe(hand));
    }
    // The minute hand is still released here, so NONE below can only come from leaving the page.
    await backKey();
    await isOnTop();
    await waitFor(() => expect(watch.hand).toBe(NONE));
  });

  test.each([
    ['as the page is left', ['OK'], backKey],
    ['before the last step', ['OK', 'OK', 'OK'], () => press('OK')],
  ])('are locked though the watch refuses once, %s', async (_, buttons, leave) => {
    const { watch } = await settings();
    watch.behave({ handsResult: AutoAdjustTimeResult.SWITCH_TO_MANUAL });
    await press('ADVANCED', 'CALIBRATION');
    await found('Unlock your watch');
    await settled();
    // Only the next `lockTime` fails, so the hands get locked only if the app tries once more.
    watch.nextCall('fails', 'lockTime');
    await press(...buttons);
    // Shows that there is still something to lock. In the second row this is the effect of the
    // failure: without it, three times OK would end at NONE, as in the test above.
    expect(watch.hand).not.toBe(AdjustMode.NONE);
    await leave();
    await isOnTop();
    await waitFor(() => expect(watch.hand).toBe(AdjustMode.NONE));
  });

  test('set themselves on an iPhone too, once the camera is allowed', async () => {
    const { phone, watch } = await settings('halvo', 'ios');
    phone.permissions.set('Camera', 'denied');
    await press('ADVANCED', 'CALIBRATION');
    expect(named('PRESET ANSWERS')).toBeUndefined();
    await found('Unlock your watch');
    await settled();
    await press('OK');
    await answerDialog('CANCEL');
    // The attempt without the camera must not reach the watch. After the permission is granted,
    // the log holds exactly one call.
    expect(watch.got('startAutoAdjustTime')).toEqual([]);
    phone.permissions.set('Camera', 'granted');
    await press('OK');
    await isOnTop();
    expect(watch.got('startAutoAdjustTime')).toHaveLength(1);
  });

  test('need an update of old firmware, and the page stays when that is not made', async () => {
    const { watch } = await settings('old halvo');
    // With 20 the battery is below the 50 % that the update page then asks for. The pattern allows
    // a space before the sign, as some languages write it.
    watch.memory.battery = 20;
    await press('ADVANCED', 'CALIBRATION');
    expect(named('BUTTON CUSTOMIZATION')).toBeUndefined();
    await found('Unlock your watch');
    await settled();
    await press('OK');
    await found(/50 ?%/);
    await isOnTop('Calibration', 'Update');
    // OK closes the update page alone. Calibration stays open below it, and the hands were never
    // asked to set themselves.
    await press('OK');
    await isOnTop('Calibration');
    expect(watch.got('startAutoAdjustTime')).toEqual([]);
  });
});

describe('the camera', () => {
  test('stays shut without its permission; a photo that is not saved stays in sight', async () => {
    const { phone, watch } = await settings();
    const library = phone.module<PhotoLibrary>('PhotoLibrary');
    phone.permissions.set('Camera', 'denied');
    await press('CAMERA');
    await answerDialog('CANCEL');
    await isOnTop();

    phone.permissions.set('Camera', 'granted');
    await press('CAMERA');
    await found('Take a photo');
    await settled();
    // The first press of the shutter runs into this failure, the second takes the photo. The watch
    // is to hear of one success, so its log holds a single `true` and nothing for the failed
    // attempt.
    phone.module<PhotoCamera>('PhotoCamera').failNext(true);
    watch.pressShutter();
    await settled();
    watch.pressShutter();
    await isOnTop('Camera', 'Photo');
    await waitFor(() => expect(watch.got('responseTakePhoto')).toEqual([[true]]));

    // This failure lasts until it is taken back, unlike `failNext`. The photo page has to survive
    // it, because the second OK saves the same picture.
    library.fail(true);
    await press('OK');
    await found('The picture could not be saved');
    library.fail(false);
    await press('OK');
    await isOnTop('Camera');
    expect(library.photos()).toHaveLength(1);

    await backKey();
    // The camera page has to be gone before the shutter is pressed again, or the press would still
    // count. The log then stays at one answer.
    await waitFor(() => expect(named('Take a photo')).toBeUndefined());
    watch.pressShutter();
    await settled();
    expect(watch.got('responseTakePhoto')).toHaveLength(1);
  });

  test('counts down for a Virell, and takes one photo however often that asks', async () => {
    const { watch } = await settings('virell plus');
    await press('CAMERA');
    await found('Take a photo');
    await settled();
    watch.pressShutter();
    // Waits for a running countdown, so that the second press falls into it. That press must
    // neither start another countdown nor take another photo.
    await waitFor(() => expect(document.querySelector('[role="timer"]')?.textContent).toBe('2'));
    await isOnTop('Camera');
    watch.pressShutter();
    await isOnTop('Camera', 'Photo');
    expect(document.querySelector('[role="timer"]')).toBeNull();
    // Both presses are answered, though they made one photo.
    expect(watch.got('responseTakePhoto')).toHaveLength(2);
  });
});

describe('preset answers', () => {
  const write = async (text: string) => {
    await press('ADD PRESET ANSWER');
    // The editor has to be open before its text box is looked up, since `getByRole` doesn't wait.
    await found('CANCEL');
    fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  };

  test('are read anew when the first reading failed, so that the right one is deleted', async () => {
    const { watch } = await settings();
    watch.memory.quickReplies = ['One', 'Two'];
    // The page opens with a failed reading, so it doesn't know of One and Two when the new answer
    // is written.
    watch.nextCall('fails', 'getSmsList');
    await press('ADVANCED', 'PRESET ANSWERS');
    await found('Exception by options...');
    await write('Three 😀');
    // The first OK saves, the last confirms the deletion. The watch goes from One, Two to One,
    // Two, Three and then to One, Three. The emoji is dropped, but the space before it stays.
    await press('OK', /^delete: Two$/i, 'OK');
    expect(watch.memory.quickReplies).toEqual(['One', 'Three ']);
    expect([named('Two'), named('Three')?.textContent]).toEqual([undefined, 'Three ']);

    await write('');
    await press('OK');
    await found("Text can't be empty.");
    await isOnTop('AnswersHome', 'AnswersEdit');
    // Losing the watch closes the editor and the list below it at once.
    act(() => watch.behave({ inRange: false }));
    await isOnTop();
  });

  test.each([
    ['read', undefined],
    ['not read', 'fails'],
  ] as const)(
    'of which one went though the watch reported a failure, and which are then %s: no other goes in its place',
    async (_, next) => {
      const { watch } = await settings();
      watch.memory.quickReplies = ['One', 'Two', 'Three'];
      await press('ADVANCED', 'PRESET ANSWERS', /^delete: One$/i);
      // The watch removes One and still reports a failure, so its list is now Two, Three while the
      // page may still show One.
      watch.nextCall('fails once done', 'deleteSms');
      watch.nextCall(next, 'getSmsList');
      await press('OK');
      await found('Exception by options...');
      // If the list could not be read again, One is still on the page and is deleted a second
      // time. Two has moved into its place on the watch, and must not be deleted for it.
      if (next) await press(/^delete: One$/i, 'OK');
      expect(watch.memory.quickReplies).toEqual(['Two', 'Three']);
      await press(/^delete: Two$/i, 'OK');
      expect(watch.memory.quickReplies).toEqual(['Three']);
      expect([named('One'), named('Two'), named('Three')?.textContent]).toEqual([
        undefined,
        undefined,
        'Three',
      ]);
    },
  );

  // The question belongs to an answer of a watch that is no longer there, so it may not stay open
  // over the settings.
  test('the question about a deletion goes with the page', async () => {
    const { watch } = await settings();
    watch.memory.quickReplies = ['One'];
    await press('ADVANCED', 'PRESET ANSWERS', /^delete: One$/i);
    await found(/^Do you want to delete/);
    act(() => watch.behave({ inRange: false }));
    await isOnTop();
    await waitFor(() => expect(named(/^Do you want to delete/)).toBeUndefined());
  });

  // Joined emoji go as a whole and leave no joiner behind. Keycaps of digits go with their digit,
  // while the one of the asterisk and a plain 3 stay. A plain ‼ stays too, but goes when a
  // variation selector makes it an emoji. Spaces around removed characters are kept.
  test.each([
    ['a😀b', 'ab'],
    ['👩\u200d💻❤\ufe0f\u200d🔥', ''],
    ['1\ufe0f\u20e3 2\u20e3 *\u20e3 3', '  *\u20e3 3'],
    ['©™〰 UAE | 你好 あ', ' UAE | 你好 あ'],
    ['‼ ‼\ufe0f ㊙\ufe0f', '‼  '],
  ])('of %j the watch gets %j', (typed, kept) => expect(withoutEmoji(typed)).toBe(kept));

  // The rows fix the order of the checks: with 10 others already there, an empty text and one of
  // 91 characters are still refused for their own fault, and only a valid one for the number. A
  // single space counts as text, and 90 characters after 9 others are accepted.
  test.each([
    ['', 10, 'SMS_NOT_EMPTY'],
    ['x'.repeat(91), 10, 'SMS_LIMITED_TIP'],
    [' ', 10, 'SMS_S_LIMITED_TIP'],
    ['x'.repeat(90), 9, undefined],
  ])('%j after %i others: %s', (text, count, refusal) =>
    expect(refusalOf(text, count)).toBe(refusal),
  );
});

describe('the buttons of a Halvo', () => {
  test('take another function or keep theirs, and the long press is remembered', async () => {
    const { watch } = await settings();
    await press('ADVANCED', 'BUTTON CUSTOMIZATION', 'Upper button: ACTIVITIES');
    turn('Upper button', 1);
    // The first attempt is refused. The next press finds the row only if it still says ACTIVITIES,
    // so the page has not shown a function that the watch didn't take.
    watch.nextCall('fails', 'setCustomWatchButton');
    await press('OK', 'Upper button: ACTIVITIES');
    turn('Upper button', 1);
    await press('OK');
    await found('Upper button: ALARM');
    await press('Middle button: MUSIC');
    turn('Middle button', 1);
    // The wheel keeps its name but now turns the function of the long press. The row goes on
    // showing the one of the short press, so the long press is checked in the watch's memory.
    await press('Long press');
    turn('Middle button', 1);
    await press('OK');
    await found('Middle button: AIRPLANE MODE');
    expect(watch.memory.watchButtons).toEqual([7, 8, 4, 19]);

    await backKey();
    // Without this wait, the next search could find a row of the page that is just closing.
    await waitFor(() => expect(named(/^Upper button/)).toBeUndefined());
    await press('BUTTON CUSTOMIZATION');
    await found('Middle button: AIRPLANE MODE');
    await backKey();
    await waitFor(() => expect(named(/^Upper button/)).toBeUndefined());
    // Now the reading fails: the page says so and closes, as it has no functions to show.
    watch.nextCall('fails', 'getCustomWatchButtonsCallback');
    await press('BUTTON CUSTOMIZATION');
    await found('failed');
    await isOnTop();
  });

  // The first two pairs differ by one in the number after the B, which marks the lowest firmware
  // for each model. A version of another form or an unnamed model gets no buttons.
  test.each([
    [{ model: 'HalvoRegular' }, 'A1.7B4.6R1.2', true],
    [{ model: 'HalvoRegular' }, 'A1.7B4.5R1.2', false],
    [{ model: 'HalvoPetite' }, 'A1.0B3.7', true],
    [{ model: 'HalvoPetite' }, 'A1.0B3.6', false],
    [{ model: 'HalvoPetite' }, '9.9', false],
    [{ model: 'HalvoPetite' }, { firmwareInformation: '' }, false],
    [{}, 'A2.0B5.7', false],
  ])('of %j with the firmware %j: %s', (deviceInformation, firmwareInformation, offered) =>
    expect(hasCustomButtons({ deviceInformation, firmwareInformation })).toBe(offered),
  );
});

test('the list of apps opens once they may be read, and shows only what the phone took', async () => {
  const { phone } = await settings();
  const notifications = phone.module<PhoneNotifications>('NotificationModule');
  const enabled = () => notifications.apps().filter(({ isEnable }) => isEnable).length;
  // Without the permission, the row leads to a dialog and not to the list. The row is pressed
  // again once it is allowed.
  notifications.grant(false);
  await press('NOTIFICATIONS', 'Applications', 'OK');
  await answerDialog('Allow');
  await press('Applications');
  await found('ENABLE ALL');

  // Two apps are on at the start. A refused ENABLE ALL must leave these two, and the switch on the
  // page must not run ahead of the phone.
  notifications.failNext(true);
  await press('ENABLE ALL');
  expect([enabled(), isOn('Kettle')]).toEqual([2, false]);
  await press('ENABLE ALL');
  notifications.failNext(true);
  await press('Kettle');
  expect([enabled(), isOn('Kettle')]).toEqual([8, true]);
  // This goes from 8 to 7, and DISABLE ALL is still offered although one app is off.
  await press('Kettle');
  expect([enabled(), isOn('Kettle')]).toEqual([7, false]);
  await found('DISABLE ALL');

  await press(/^Alert type: Chirrup$/i);
  // The same row is pressed twice: the first press chooses the double vibration, the second takes
  // it back and mutes the app.
  for (const style of [RemindAppItem.DOUBLE_VIBRATION, RemindAppItem.MUTE]) {
    await press('Vibrate × 2');
    expect(notifications.apps()[0]?.reminderType).toBe(style);
  }
});

test('the night look, the links to health platforms and the home page follow their choices', async () => {
  const { watch } = await settings();
  await press('HOME PAGE', /, Circles$/, 'Rows');
  expect(stateStore.getState().local.homeMode).toBe('rows');

  await press('ADVANCED', 'LINK ACTIVITY TRACKERS');
  for (const answer of ['Refuse', 'Allow']) {
    // A bare click doesn't wait for loading to end as `press` does, so the dialog can be answered
    // while the app is still busy.
    fireEvent.click(await found('Strava'));
    await answerDialog(answer);
    expect(isOn('Strava')).toBe(answer === 'Allow');
  }
  // Unlinking needs no answer to a dialog, and Google Fit was never touched.
  await press('Strava');
  expect([isOn('Strava'), isOn('Google Fit')]).toEqual([false, false]);

  await press('NIGHT MODE');
  await waitFor(() => expect(isOn('Blue with a dial')).toBe(true));
  watch.nextCall('fails', 'setAnalogMode');
  await press('White');
  expect(isOn('Blue with a dial')).toBe(true);
  // White is pressed three times in all, yet the log ends with two calls.
  await press('White', 'White');
  expect(watch.memory.nightMode).toEqual({ mode: 3, hasDial: false });
  expect(watch.got('setAnalogMode')).toHaveLength(2);
});

test('Fahrenheit on a Virell Plus brings miles and a 12-hour clock, but keeps the day first', async () => {
  const { watch } = await settings('virell plus');
  await press('BODY TEMPERATURE', 'Units, Celsius', 'Fahrenheit');
  // Only the named fields are compared; the watch's memory holds others besides them.
  await waitFor(() =>
    expect(watch.memory).toMatchObject({ unit: false, timeFormat: { is12Hours: true, format: 1 } }),
  );
  expect(stateStore.getState().local.unit).toBe('IMPERIAL');
});

test('the clock that was chosen on a Virell Plus stays until another measurement system is', async () => {
  const { watch } = await settings('virell plus');
  const is12Hours = () => watch.memory.timeFormat.is12Hours;
  // Waits for the sync after the link is back, since that is when the app could overwrite the
  // clock.
  const linkAgain = async () => {
    await act(async () => watch.loseLink());
    await waitFor(() => expect(watch.isLinked).toBe(true));
    await settled();
  };
  await press('ADVANCED', 'TIME', /^Time, /, '12 hours');
  expect(is12Hours()).toBe(true);

  await linkAgain();
  // OK without turning the wheel changes no measurement system, so the chosen 12 hours must stay.
  await press('PROFILE', /^Weight, /, 'OK');
  expect(is12Hours()).toBe(true);

  // Goes to pounds and back to kilograms. The return to metric is a real change, and so brings
  // back 24 hours.
  await press(/^Weight, /, 'lbs', 'OK', /^Weight, /, 'kg', 'OK');
  await waitFor(() => expect(is12Hours()).toBe(false));

  // The next write of the time format fails. The user then picks 12 and at last 24 hours, and
  // linking again must not bring an older choice back.
  watch.nextCall('fails', 'setTimeFormat');
  await press(/^Weight, /, 'lbs', 'OK', 'ADVANCED', 'TIME', /^Time, /, '12 hours');
  await press(/^Time, /, '24 hours');
  await linkAgain();
  expect(is12Hours()).toBe(false);
});
