import { afterEach, beforeEach, expect, test } from 'vitest';
import { thePhone } from '../../../sim/testing/phone';
import { TimerUtils } from './TimerUtils';

let stop = () => {};
beforeEach(() => {
  stop = TimerUtils.start();
});
afterEach(() => stop());

const expire = (id: number) => thePhone().emit('TimerUtilsModule', 'TimerUtilsEvent', id);

test('a timeout runs once, an interval until it is cleared, also from within itself', () => {
  const ran: string[] = [];
  const once = TimerUtils.setTimeout(() => ran.push('once'), 1e6);
  const often = TimerUtils.setInterval(() => {
    ran.push('often');
    if (ran.length > 3) TimerUtils.clearInterval(often);
  }, 1e6);
  expect(often).toBe(once + 1);
  for (let i = 0; i < 4; i += 1) [once, often].forEach(expire);
  expect(ran).toEqual(['once', 'often', 'often', 'often']);
});

test('the phone runs the timer', async () => {
  await new Promise<void>((resolve) => TimerUtils.setTimeout(resolve, 1));
});

test('the timers of an app end with it, and are not taken for those of the next', async () => {
  TimerUtils.setTimeout(() => {}, 1);
  thePhone().appEnded();
  const heard: string[] = [];
  thePhone().port.listen((module) => heard.push(module));
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(heard).not.toContain('TimerUtilsModule');
});
