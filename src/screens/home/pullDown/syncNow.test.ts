import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import type { ProductId } from '@/app/config/productIds';
import { SportEventType } from '@/app/config/workouts';
import { AppActions } from '@/app/store/actions/AppActions';
import { ble } from '@/device/ble';
import { openApp } from '@/sync/testing/openApp';
import { robin } from '../../../../sim/scenes/parts/people';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { serviceOfTheFile } from '../../../../sim/testing/service';
import { syncNow } from './syncNow';

const service = await serviceOfTheFile();
beforeEach(() => {
  service.reset();
  newPhone({}, service.address);
});
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

async function wear(type: DeviceType, productId: ProductId) {
  const token = service.production.signIn(robin.id).access_token;
  const app = await openApp(robin.id, token, productId);
  const watch = thePhone().devices.get(type);
  ble.setDelaySync(true);
  await ble.connect({ device: watch.paired, log: 'test' });
  return { app, watch, reload: () => app.getState().control.reload };
}

test.each([
  ['is there', async () => {}],
  [
    'is away',
    async () => {
      await ble.unPair('away');
      // The service has its time to answer.
      vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    },
  ],
  ['leaves meanwhile', async () => void setTimeout(() => thePhone().devices.linked?.loseLink())],
])('a sync that was asked for ends when the watch %s', async (_, meets) => {
  const { app, reload } = await wear(DeviceType.Halvo, 'halvo');
  await meets();
  const sync = app.dispatch(syncNow());
  expect(reload()).toBeGreaterThan(0);
  await sync;
  expect([reload(), app.getState().control.manualSync]).toEqual([0, false]);
});

test.each([
  [60_000, { reconnect: false }],
  [2000, { reconnect: true }],
])('a watch that never answers is waited for %i ms when it is %o', async (patience, device) => {
  const { app, watch, reload } = await wear(DeviceType.Halvo, 'halvo');
  app.dispatch(AppActions.device.update(device));
  watch.nextCall('never answers', 'getRealStep');
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const sync = app.dispatch(syncNow());
  await vi.advanceTimersByTimeAsync(patience - 1);
  expect(reload()).toBe(1);
  await vi.advanceTimersByTimeAsync(1);
  await sync;
  expect(reload()).toBe(0);
});

test('what a watch told without a network gets to the service though the watch stays away', async () => {
  const { app, watch } = await wear(DeviceType.Halvo, 'halvo');
  thePhone().network.set('off');
  watch.walk(700);
  watch.workOut(SportEventType.Cycling);
  await app.dispatch(syncNow());
  await ble.unPair('its battery is empty', false);
  thePhone().network.set('on');
  const sent = () => service.journal.filter(({ method }) => method === 'POST');
  const page = service.hold('/v2/sleep');
  const sync = app.dispatch(syncNow());
  await page.reached;
  // A workout doesn't wait for what the home page asks.
  await vi.waitFor(() => expect(sent()).toHaveLength(1));
  page.release();
  await sync;
  // The workout, and the steps with their distance, time and calories.
  await vi.waitFor(() => expect(sent()).toHaveLength(5));
});
