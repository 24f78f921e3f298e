import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/types/RootState';
import { hasNetwork } from '@/platform/network';

/** Whether the phone has no network, looked up whenever the app comes to the front and after every read of values. */
export function useOffline(): boolean {
  const isReading = useSelector(({ control }: RootState) => control.reload > 0);
  const appState = useSelector(({ local }: RootState) => local.appState);
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    let isOver = false;
    hasNetwork()
      .then((there) => !isOver && setIsOffline(!there))
      .catch(() => {});
    return () => {
      isOver = true;
    };
  }, [isReading, appState]);
  return isOffline;
}
