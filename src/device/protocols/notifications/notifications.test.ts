import { afterEach, beforeEach, expect, it } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { NotifySource, RemindAppItem } from '@/app/config/notifications';
import { RemindMode } from '@/app/config/reminders';
import type { AppStore } from '@/app/store/createAppStore';
import type { Device } from '../../../../sim/devices/Device';
import { answerFor } from '../../../../sim/testing/answerFor';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import { fixBleNotification } from './actions';

let watch: Device;
let store: AppStore;
const shown = () => store.getState().local.notification;

beforeEach(async () => {
  watch = thePhone().devices.get(DeviceType.Halvo);
  store = await connected(watch);
});
afterEach(() => ble.unPair('the test is over'));

it('shows what the watch can alert about, and nothing without a watch', async () => {
  await ble.getSupportedMode();
  await ble.getNotifySetting();
  expect(shown().settings).toEqual(watch.memory.notifications);
  expect(shown().modes).toHaveLength(8);
  await ble.unPair('left');
  await ble.getSupportedMode();
  await ble.getNotifySetting();
  expect(shown()).toMatchObject({ settings: [], modes: [] });
});

it('brings social media back to a watch on which they were off, from no app until its owner chooses', async () => {
  await fixBleNotification();
  expect(watch.got('setNotifySetting')).toEqual([]);
  const settings = watch.memory.notifications;
  const off = { source: NotifySource.SOCIAL, isEnable: false, mode: RemindMode.RING };
  const others = settings.filter(({ source }) => source !== off.source);
  await ble.setNotificationConfig([...others, off], [off]);
  await fixBleNotification();
  const on = { ...off, isEnable: true, mode: RemindMode.RING_VIBRATION };
  expect(watch.got('setNotifySetting').at(-1)).toEqual([[...others, on], [on]]);
  expect((await ble.getApplications()).filter(({ isEnable }) => isEnable)).toEqual([]);
});

it('sets each app of the phone', async () => {
  const [, , gallery] = await ble.getApplications();
  const packageName = gallery!.packageName;
  await ble.setApplicationEnable({ packageName, isEnable: true });
  await ble.setReminderType(packageName, RemindAppItem.MUTE);
  const changedApp = { packageName, isEnable: true, reminderType: RemindAppItem.MUTE };
  expect((await ble.getApplications())[2]).toMatchObject(changedApp);
  answerFor('NotificationModule', {
    isNotificationEnabled: () => Promise.reject(new Error('no answer')),
  });
  expect(await ble.isNotificationEnabled()).toBe(true);
});
