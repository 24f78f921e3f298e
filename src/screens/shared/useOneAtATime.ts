import { useRef } from 'react';
import { holdDuring } from '@/app/store/whileLoading';
import { noop } from '@/app/utils/wrappers/noop';

/**
 * Runs what a press asks for, unless that of the press before is still at work. What waits for a watch is given up when
 * that is lost; the service would get the same a second time.
 */
export function useOneAtATime(
  waitsFor: 'watch' | 'service',
): (work: () => Promise<unknown>) => void {
  const isBusy = useRef(false);
  const hold = () => {
    isBusy.current = true;
    return () => {
      isBusy.current = false;
    };
  };
  return (work) => {
    if (!isBusy.current) holdDuring(work, hold, { needsDevice: waitsFor === 'watch' }).catch(noop);
  };
}
