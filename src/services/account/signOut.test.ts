// @vitest-environment jsdom
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setupQueue } from '@/app/calls/queue';
import { ble } from '@/device/ble';
import type { HostOS } from '@/platform/phonePort';
import type { Device } from '../../../sim/devices/Device';
import { signInWithWatch } from '../../../sim/scenes/parts/signInWithWatch';
import { answerFor } from '../../../sim/testing/answerFor';
import { newPhone, thePhone } from '../../../sim/testing/phone';
import { authAction } from './authAction';
import { unauthorizedAction } from './signOut';
import { appWithoutScreens } from './testing/appWithoutScreens';

let app: ReturnType<typeof appWithoutScreens>;
const pass = (ms = 1000) => vi.advanceTimersByTimeAsync(ms);
const signOut = () => app.dispatch(unauthorizedAction());

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  app.end();
  vi.useRealTimers();
});

test.each<[string, HostOS, (watch: Device) => Promise<unknown>]>([
  [
    'another watch is being connected',
    'android',
    async (watch) => {
      void app.dispatch(authAction());
      await pass();
      expect(watch.isLinked).toBe(true);
      const next = thePhone().devices.get('Halvo 3F2A');
      next.behave({ connects: 'late' });
      thePhone().devices.pace = 1;
      void ble.connect({ device: next.paired, log: 'test' });
      await pass();
      await signOut();
    },
  ],
  [
    'the phone asks for a permission',
    'android',
    async () => {
      thePhone().permissions.setLocationServices(false);
      void app.dispatch(authAction());
      await pass();
      await signOut();
      expect(thePhone().dialogs.open).toHaveLength(1);
      thePhone().dialogs.open[0]?.press('OK');
    },
  ],
  [
    'the watch takes new firmware, which it gets whole',
    'android',
    async (watch) => {
      void app.dispatch(authAction());
      await pass();
      thePhone().devices.pace = 1;
      const info = { firmwares: [{ item: 'MTK', version: '2.4.17' }] };
      const resultCb = vi.fn();
      await ble.fota({ filePath: '/cache/package.zip', info, resultCb });
      await signOut();
      await pass(15_000);
      expect(resultCb).toHaveBeenCalledWith(true);
      expect(watch.memory.firmware).toContain('2.4.17');
    },
  ],
  [
    'it is back after a transfer that was cut off',
    'android',
    async (watch) => {
      void app.dispatch(authAction());
      await pass();
      thePhone().devices.pace = 1;
      await ble.fota({ filePath: '/cache/package.zip', info: {} });
      await pass();
      watch.loseLink();
      await pass(20_000);
      expect(watch.isLinked).toBe(true);
      await signOut();
    },
  ],
  [
    'the link takes long to end',
    'ios',
    async (watch) => {
      void app.dispatch(authAction());
      await pass();
      expect(watch.isLinked).toBe(true);
      answerFor('WearableModule', { disconnect: () => {} });
      await signOut();
      await pass(12_000);
      watch.loseLink();
    },
  ],
])('no watch is linked after a sign-out while %s', async (_, os, leave) => {
  const phone = newPhone({ os });
  phone.network.set('off');
  const watch = signInWithWatch(phone);
  setupQueue(true, true, 0);
  app = appWithoutScreens();
  await pass();
  await leave(watch);
  await pass(60_000);
  expect(app.getState().account.status).toBe('Unauthorized');
  expect([phone.devices.linked?.name, app.getState().local.device.name]).toEqual([
    undefined,
    undefined,
  ]);
});
