import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { newPhone } from '../../../../sim/testing/phone';
import { chokeFn } from './chokeFn';
import { iosDelayDecorator } from './iosDelayDecorator';
import { throttle } from './throttle';
import { tripleFunction } from './tripleFunction';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

test('an operation gets three tries', async () => {
  const fails = vi.fn().mockRejectedValue(new Error('no answer'));
  expect(await tripleFunction(fails)).toEqual(new Error('no answer'));
  expect(fails).toHaveBeenCalledTimes(3);
  expect(await tripleFunction(async () => false)).toBeNull();
  const second = vi.fn().mockResolvedValueOnce(false).mockResolvedValue(5);
  expect(await tripleFunction(second)).toBe(5);
  expect(second).toHaveBeenCalledTimes(2);
});

test('a gate lets one call through in a period, also when the call fails', () => {
  const gate = chokeFn(300);
  expect(() =>
    gate(() => {
      throw new Error('pressed too soon');
    }),
  ).toThrow();
  const press = vi.fn();
  gate(press);
  expect(press).not.toHaveBeenCalled();
  vi.advanceTimersByTime(300);
  gate(press);
  gate(press);
  expect(press).toHaveBeenCalledTimes(1);
});

test('a throttled function runs at the first call and for the last of the period', () => {
  const run = vi.fn();
  const throttled = throttle(run, 100);
  [1, 2, 3].forEach(throttled);
  expect(run.mock.calls.map(([first]) => first)).toEqual([1]);
  vi.advanceTimersByTime(100);
  expect(run.mock.calls.map(([first]) => first)).toEqual([1, 3]);
});

test('iOS waits for its dialogs', () => {
  const show = vi.fn();
  const toast = iosDelayDecorator(show);
  toast('on Android');
  expect(show).toHaveBeenCalledWith('on Android');
  newPhone({ os: 'ios' });
  toast('on iOS');
  expect(show).toHaveBeenCalledTimes(1);
  vi.advanceTimersByTime(600);
  expect(show).toHaveBeenLastCalledWith('on iOS');
});
