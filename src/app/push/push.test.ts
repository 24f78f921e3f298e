import { afterEach, expect, test, vi } from 'vitest';
import { Logger } from '@/app/log/Logger';
import { needs } from '@/app/needs';
import { AppConfig } from '@/app/store/AppConfig';
import { createAppStore } from '@/app/store/createAppStore';
import { stateStore } from '@/app/store/stateStore';
import { newPhone } from '../../../sim/testing/phone';
import { FirebaseCloudMessage } from './FirebaseCloudMessage';
import {
  enableAllTarvelSwitches,
  getNotificationSwitch,
  setSmartNotificationSwitch,
} from './notificationSwitches';
import { PushMessage } from './PushMessage';
import { subscribeToTopic } from './subscribeToTopic';

afterEach(() => AppConfig.doEnableFileLog(false));

test('the log of calls tells of the registration, and not of its token', async () => {
  const { disk, push } = newPhone({ os: 'android' });
  await AppConfig.doEnableFileLog(true);
  expect(await FirebaseCloudMessage.registerFirebaseCloudMessaging()).toBe(push.token);
  const log = () => new TextDecoder().decode(disk.files.get(Logger.logFilePath));
  await vi.waitFor(() => expect(log()).toContain('success result:'));
  expect(log()).not.toContain(push.token);
});

test('an iPhone hands tokens and messages to their receivers, once there are any', async () => {
  const phone = newPhone({ os: 'ios' });
  const tell = (type: number) =>
    phone.emit('PushMessageModule', 'PushMessageEvent', { type, content: `of type ${type}` });
  const [tokens, messages] = [vi.fn(), vi.fn()];
  PushMessage.start();
  tell(0);
  await PushMessage.init(tokens, messages);
  tell(1);
  tell(2);
  expect(tokens.mock.calls).toEqual([[phone.push.token]]);
  expect(messages.mock.calls).toEqual([['of type 1']]);
});

test.each(['android', 'ios'] as const)('topics are heard and left on %s', async (os) => {
  const { push } = newPhone({ os });
  const { dispatch } = createAppStore().store;
  await dispatch(subscribeToTopic('tarvel'));
  await dispatch(subscribeToTopic('en'));
  await dispatch(subscribeToTopic('tarvel', false));
  expect(push.topics).toEqual(['en']);
});

test("the scale's switches change at once, and the service has the last word", async () => {
  const { store } = createAppStore();
  stateStore.register(store);
  const { dispatch, getState } = store;
  const switches = () => getState().iot.tarvel.smartNotificationStatus;
  const sent: object[] = [];
  needs.saveNotificationSettings = async (_, flags) => {
    sent.push(flags);
    return { code: 500 };
  };
  const refused = dispatch(setSmartNotificationSwitch('goal', false));
  expect(switches().goal).toBe(0);
  expect(await refused).toBe(false);
  await dispatch(enableAllTarvelSwitches(['reminder'], false));
  expect(sent).toEqual([
    { measurement: true, progress: true, goal: false, reminder: true },
    { reminder: false },
  ]);

  needs.getNotificationSettings = async () => ({ code: 500, body: {} });
  await dispatch(getNotificationSwitch());
  expect(switches()).toEqual({ measurement: 1, progress: 1, goal: 1, reminder: 1 });
  needs.getNotificationSettings = async () => ({ code: 200, body: { goal: true } });
  await dispatch(getNotificationSwitch());
  expect(switches()).toEqual({ measurement: 0, progress: 0, goal: 1, reminder: 0 });
});
