import { renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { appEvents } from '@/app/events/appEvents';
import { useOneAtATime } from './useOneAtATime';

test.each([
  ['watch', 2],
  ['service', 1],
] as const)(
  'a press whose answer the %s owes, and one after the watch was lost',
  (waitsFor, done) => {
    const { result: run } = renderHook(() => useOneAtATime(waitsFor));
    const work = vi.fn(() => new Promise(() => {}));
    run.current(work);
    run.current(work);
    expect(work).toHaveBeenCalledTimes(1);
    appEvents.emit('deviceLost');
    run.current(work);
    expect(work).toHaveBeenCalledTimes(done);
  },
);
