import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import type { HostOS } from '@/platform/phonePort';
import type { Device } from '../../../../sim/devices/Device';
import { newPhone, thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';
import { linkConfirm } from './actions';

beforeEach(() => {
  vi.useFakeTimers({ shouldAdvanceTime: true });
});
afterEach(async () => {
  vi.useRealTimers();
  await ble.unPair('the test is over');
});

async function wear(type: DeviceType, os: HostOS = 'android'): Promise<Device> {
  newPhone({ os });
  const watch = thePhone().devices.get(type);
  await connected(watch);
  return watch;
}

/** What was answered, and after how many seconds. */
async function asked(then: () => unknown = () => {}) {
  const start = Date.now();
  const answer = linkConfirm().then((isConfirmed) => [
    isConfirmed,
    Math.round((Date.now() - start) / 1000),
  ]);
  await vi.advanceTimersByTimeAsync(3000);
  then();
  await vi.advanceTimersByTimeAsync(20_000);
  return answer;
}

it.each<[type: DeviceType, os: HostOS, seconds: number]>([
  [DeviceType.Halvo, 'android', 10],
  [DeviceType.Halvo, 'ios', 15],
  [DeviceType.Corvik4, 'android', 15],
])('a %s on %s that says nothing has refused after %i seconds', async (type, os, seconds) => {
  await wear(type, os);
  expect(await asked()).toEqual([false, seconds]);
});

it('the wearer or the end of the link answers at once, and what comes later changes nothing', async () => {
  const watch = await wear(DeviceType.Halvo);
  expect(await asked(() => watch.answerConfirm('accept'))).toEqual([true, 3]);
  expect(await asked(() => watch.answerConfirm('refuse'))).toEqual([false, 3]);
  expect(await asked(() => watch.loseLink())).toEqual([false, 3]);
});

it('a question that the link did not outlive refuses nothing of the next one', async () => {
  const watch = await wear(DeviceType.Halvo);
  const first = linkConfirm();
  await vi.advanceTimersByTimeAsync(6000);
  watch.loseLink();
  expect(await first).toBe(false);
  await connected(watch);
  const second = linkConfirm();
  await vi.advanceTimersByTimeAsync(6000);
  watch.answerConfirm('accept');
  expect(await second).toBe(true);
});

it('a watch that cannot ask counts as agreed', async () => {
  const watch = await wear(DeviceType.Virell);
  expect(await linkConfirm()).toBe(true);
  expect(watch.got('sendLinkConfirm')).toEqual([]);
});
