/*
 * Runs the goal actions through `ble` against simulated watches and checks what the store shows
 * and what the watch was sent. The cases cover reading, changes made on the watch, failing calls
 * and the ranges of two models.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { DeviceType } from '@/app/config/DeviceType';
import { thePhone } from '../../../../sim/testing/phone';
import { ble } from '../../ble';
import { connected } from '../../testing/connected';

// Each case connects a watch of its own, so the last one has to be gone before the next begins.
afterEach(() => ble.unPair('the test is over'));

/**
 * As the watch counts, in metres and seconds. The odd values show the difference between a read,
 * 5.5 km and 60.5 minutes, and a rounded change, 6 and 61.
 */
const goals = { step: 9000, calorie: 300, distance: 5500, duration: 3630, sleep: 27_000 };

it('follow a watch that has them: exactly when read, in whole kilometres and minutes when changed there', async () => {
  const watch = thePhone().devices.get(DeviceType.Corvik4);
  const store = await connected(watch);
  const shown = () => store.getState().local.goals;
  const chosen = shown();
  // This first read must leave the goals shown in the app as they are.
  await ble.getTarget();
  expect(shown()).toEqual(chosen);
  await ble.setTargetConfig(chosen);
  watch.memory.goals = goals;
  await ble.getTarget();
  expect(shown()).toMatchObject({ step: '9000', distance: '5.5', duration: '60.5' });
  // A change on the watch goes through `targetMonitor`, which rounds: 5500 / 1000 becomes 6 and
  // 3630 / 60 becomes 61.
  watch.change({ goals });
  expect(shown()).toMatchObject({ step: '9000', distance: '6', duration: '61', sleep: '27000' });
  // A failing read neither rejects nor touches the store, so the rounded 6 stays.
  watch.nextCall('fails', 'getTarget');
  await ble.getTarget();
  expect(shown().distance).toBe('6');
});

it('stay as chosen, though the watch takes whole kilometres or none', async () => {
  const watch = thePhone().devices.get(DeviceType.Pemra4);
  const store = await connected(watch);
  // Distance is given as a number on purpose: the store has to keep it as the text '5.7'.
  const chosen = { step: '8000', calorie: '350', distance: 5.7, duration: '45', sleep: '28800' };
  watch.nextCall('fails', 'setTarget');
  await ble.setTargetConfig(chosen);
  expect(store.getState().local.goals.distance).toBe('5.7');
  expect(watch.memory.goals.step).not.toBe(8000);
  await ble.syncTarget();
  await ble.syncTarget();
  // Fractions are cut, not rounded: '5.7' gives 5 and so 5000 metres, and '45' minutes give 2700
  // seconds.
  expect(watch.got('setTarget')).toEqual(Array(2).fill([8000, 350, 5000, 2700, 28_800]));
  // The failed call, too, has to give back its share of the loading count.
  expect(store.getState().control.loading).toBe(0);
});

it.each([
  [DeviceType.Dashel, 50_000, 300],
  [DeviceType.Virell, 28_000, undefined],
])('of a %s reach up to %i steps and %s minutes', async (type, steps, minutes) => {
  await connected(thePhone().devices.get(type));
  expect((await ble.getTargetStepRange())?.max).toBe(steps);
  expect((await ble.getTargetDurationRange())?.max).toBe(minutes);
  // The range depends on the connected model, so it has to vanish with the link. That may take a
  // moment, hence the wait.
  await ble.unPair('the watch left');
  await vi.waitFor(async () => expect(await ble.getTargetStepRange()).toBeUndefined());
});
