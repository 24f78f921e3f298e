import { useEffect, useEffectEvent } from 'react';
import { useAppEvent } from '@/app/events/useAppEvent';
import { onBackKey } from '@/platform/backKey';

/** For what lies over the pages: while it is open, the phone's back key closes it and does nothing else. So does a sign-out. */
export function useClosing(close: () => void, isOpen = true): void {
  const closeIt = useEffectEvent(close);
  useEffect(() => {
    if (!isOpen) return;
    return onBackKey(() => {
      closeIt();
      return true;
    });
  }, [isOpen]);
  useAppEvent('signedOut', () => {
    if (isOpen) close();
  });
}
