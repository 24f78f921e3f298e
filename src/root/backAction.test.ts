import { afterEach, expect, test, vi } from 'vitest';
import { needs } from '@/app/needs';
import { thePhone } from '../../sim/testing/phone';
import { backAction } from './backAction';

afterEach(() => {
  vi.useRealTimers();
});

test('a second press within two seconds leaves the app, a later one warns again', () => {
  vi.useFakeTimers({ now: 1e12 });
  needs.showToast = vi.fn();
  const pressAfter = (ms: number) => {
    vi.setSystemTime(Date.now() + ms);
    return backAction()(undefined as never, undefined as never);
  };
  expect([0, 2001, 2000].map(pressAfter)).toEqual([true, true, false]);
  expect(needs.showToast).toHaveBeenCalledTimes(2);
  expect(thePhone().state.appState).toBe('background');
});
