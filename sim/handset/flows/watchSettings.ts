import { expect } from 'vitest';
import { AdjustMode, AutoAdjustTimeResult } from '@/app/config/watchAnswers';
import type { PhotoLibrary } from '../../phone/modules/photoLibrary';
import { flow } from '../flow';

/** Each page by its row, and something that it shows once it has read the watch. */
const ofBoth = {
  'HEART RATE': 'every, 10 min',
  NOTIFICATIONS: 'Missed Calls',
  'HOME PAGE': /, Circles$/,
};

const ofHalvo = {
  INACTIVITY: 'After, 30 min',
  'LINK ACTIVITY TRACKERS': 'Strava',
  SLEEP: 'Bed, 22:30',
  'POWER OFF MODE': 'Hands running',
  'SOUND MODE': 'Silence Mode',
  'TIME AND DATE': 'Date, DD/MM/YY',
  'SCREEN TIME OUT': 'Time, 10 sec',
  SNOOZE: 'Minutes, 10 min',
  'DO NOT DISTURB': 'Start, 22:00',
};

const ofVirellPlus = { INACTIVITY: 'After, 1 h', SLEEP: 'Bed, 22:30', TIME: 'Time, 24 hours' };

for (const [scene, first, advanced] of [
  ['halvo', ofBoth, ofHalvo],
  ['virell plus', { ...ofBoth, 'BODY TEMPERATURE': 'Units, Celsius' }, ofVirellPlus],
] as const)
  flow(`the settings of a ${scene} open, and a wheel reaches it`, { scene }, async (world) => {
    const { app, phone } = world;
    const open = async (pages: Record<string, string | RegExp>) => {
      for (const [row, shown] of Object.entries(pages)) {
        await app.press(row);
        await app.see(shown);
      }
    };
    await app.see(/^Last sync/);
    await app.press('SETTINGS');
    await open(first);
    await app.press('ADVANCED');
    // No row that is wanted lies half under the home bar then.
    await app.scroll('WEATHER', { y: 110 });
    await open(advanced);
    await app.press('SLEEP', 'Bed, 22:30');
    const row = (await app.see('22')).page.y - (await app.see('21')).page.y;
    await app.scroll('22', { y: -1.2 * row });
    await app.press('OK');
    await app.until(() => phone.devices.linked?.memory.sleepTime.startMin === 21 * 60 + 30);
  });

flow(
  'a Halvo takes a photo, and gets its hands, night look, buttons and replies set',
  { scene: 'halvo' },
  async ({ app, phone, os }) => {
    await app.see(/^Last sync/);
    const watch = await app.until(() => phone.devices.linked);
    await app.press('SETTINGS', 'CAMERA', 'Other camera');
    await app.until(() => watch.hears('TakePhotoEvent'));
    watch.pressShutter();
    await app.press('OK', 'Close');
    await expect.poll(phone.module<PhotoLibrary>('PhotoLibrary').photos).toHaveLength(1);

    watch.behave({ handsResult: AutoAdjustTimeResult.SWITCH_TO_MANUAL });
    await app.press('ADVANCED', 'CALIBRATION', 'OK');
    await app.until(() => watch.hand === AdjustMode.MINUTE);
    await app.press('Close', 'NIGHT MODE', 'Green', 'Close');
    await app.press('BUTTON CUSTOMIZATION', /^Upper button/, 'ALARM', 'OK', 'Close');
    await expect
      .poll(() => [watch.hand, watch.memory.nightMode.mode, watch.memory.watchButtons[0]])
      .toEqual([AdjustMode.NONE, 2, 7]);
    if (os === 'ios') return;

    await app.press('PRESET ANSWERS', 'ADD PRESET ANSWER');
    await app.type('ADD PRESET ANSWER', 'At eight');
    await app.press('OK');
    await app.see('At eight');
    await app.press('Close', 'NOTIFICATIONS', 'Applications', 'ENABLE ALL');
    await app.see('DISABLE ALL');
  },
);
