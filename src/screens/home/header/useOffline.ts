import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { serviceAway } from '@/app/net/serviceAway';
import type { RootState } from '@/app/store/types/RootState';
import { hasNetwork } from '@/platform/network';

/**
 * Whether the service is out of reach, or the phone has no network at all. That is looked up whenever the app comes to
 * the front and after every read of values.
 */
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
  return useSyncExternalStore(serviceAway.watch, serviceAway.get) || isOffline;
}
