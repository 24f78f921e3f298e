// @vitest-environment jsdom
import { afterEach, expect, test, vi } from 'vitest';
import { SmartHomeConnectState } from '@/app/config/scaleLink';
import { AppActions } from '@/app/store/actions/AppActions';
import { i18n } from '@/i18n/i18n';
import { appWithoutScreens } from '@/services/account/testing/appWithoutScreens';
import type { Mishap } from '../../../../sim/devices/scale/Visit';
import { club } from '../../../../sim/scenes/parts/households';
import { robin } from '../../../../sim/scenes/parts/people';
import { area as scales } from '../../../../sim/service/areas/scale';
import { area as weighIns } from '../../../../sim/service/areas/weighIns';
import { thePhone } from '../../../../sim/testing/phone';
import { enterScene } from '../../../../sim/testing/scene';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { clearTarvelInfos, storeTarvelDeviceInfo } from '../state/writers';
import { ScaleManager } from './ScaleManager';
import { SmartHomeEvent } from './SmartHomeEvent';

const service = await serviceOfTheFile();
afterEach(() => vi.useRealTimers());

async function start(scene = 'scale') {
  const phone = enterScene(service, scene);
  phone.permissions.ask('BLUETOOTH_SCAN');
  const app = appWithoutScreens();
  await vi.waitFor(() => expect(app.persistor.getState().bootstrapped).toBe(true));
  return { ...app, scales: phone.scales };
}

const robinsScales = () => service.production.of(scales).of(robin.id);

test('a reset empties the scale and then the service, whichever scale is current by then', async () => {
  const app = await start('two scales');
  const scale = app.scales.inHand;
  const stop = thePhone().watch(() => {
    if (scale.memory.users.length === 0) app.dispatch(storeTarvelDeviceInfo(club.scale));
  });
  expect(await ScaleManager.reset()).toEqual({ success: true, message: 'success' });
  stop();
  expect(scale.memory).toMatchObject({ users: [], ssid: '' });
  expect(robinsScales().map(({ info }) => info.city)).toEqual(['Lausanne']);
});

test.each([
  ['scale', 'refuses', undefined, 'tarvelReset8'],
  ['scale', 'disconnects', undefined, 'tarvelReset8'],
  ['scale member', undefined, undefined, 'tarvelReset6'],
  ['scale', undefined, 404, 'tarvelReset7'],
  ['scale', undefined, 'none', 'outLineAlert'],
] as const)('a reset in %s, the scale %s, the service %s', async (scene, mishap, answer, text) => {
  (await start(scene)).scales.link.mishap = mishap;
  if (answer) service.faults.push({ path: '/users/reset', answer });
  expect(await ScaleManager.reset()).toEqual({ success: false, message: i18n.t(text) });
  expect(robinsScales()).toHaveLength(1);
});

test('after a re-recognition the scale knows somebody whose weight has changed', async () => {
  const app = await start();
  const last = () => service.production.of(weighIns).of(robin.id).at(-1)!.weight;
  await app.scales.stepOn(84.2);
  expect([last() === 84.2, robinsScales()[0]!.unknown.at(-1)!.weight]).toEqual([false, 84.2]);
  app.dispatch(AppActions.localProfile({ weight: 84 }));
  expect(await ScaleManager.updateUserWeight()).toMatchObject({ success: true });
  await app.scales.stepOn(84.3);
  expect(last()).toBe(84.3);
});

test.each<[Mishap | 'is out of reach' | 'is none', number, string]>([
  ['refuses', 100, 'Failed'],
  ['loses its network', 100, 'Failed'],
  ['silent', 60_100, 'Timeout'],
  ['is out of reach', 20_100, 'Timeout'],
  ['is none', 0, 'macAddress not found.'],
])('a re-recognition when the scale %s ends within %i ms', async (trouble, ms, message) => {
  const app = await start();
  if (trouble === 'is none') app.dispatch(clearTarvelInfos());
  else if (trouble === 'is out of reach') thePhone().devices.link.setBluetooth(false);
  else app.scales.link.mishap = trouble;
  vi.useFakeTimers();
  const answered = vi.fn();
  void ScaleManager.updateUserWeight().then(answered);
  await vi.advanceTimersByTimeAsync(ms);
  expect(answered).toHaveBeenCalledWith({ success: false, message });
  expect(app.scales.link.isScanning).toBe(false);
});

test('a change of the connection waits for the listeners of high priority', async () => {
  const heard: string[] = [];
  const slowly = async () => heard.push(await Promise.resolve('first'));
  const subscriptions = [
    SmartHomeEvent.addListener('ConnectStateEvent', () => heard.push('other')),
    SmartHomeEvent.addListener('ConnectStateEvent', slowly, false, true),
  ];
  thePhone().emit('SmartHomeModule', 'ConnectStateEvent', SmartHomeConnectState.CONNECTED);
  await vi.waitFor(() => expect(heard).toEqual(['first', 'other']));
  for (const subscription of subscriptions) subscription.remove();
});
