import { useEffect, useState, useSyncExternalStore } from 'react';
import { useSelector } from 'react-redux';
import { serviceAway } from '@/app/net/serviceAway';
import type { RootState } from '@/app/store/types/RootState';
import { hasNetwork, onNetwork } from '@/platform/network';
import { accountWaits } from '@/services/account/completeAccount';
import { periodUnread } from '@/sync/home/periodUnread';

/**
 * Whether the service is out of reach, fails or still owes something of the account, or the phone has no network at all. A phone tells no app in the
 * background of its network: it is also looked up when the app comes to the front, and after every read of values.
 */
export function useOffline(): boolean {
  const isReading = useSelector(({ control }: RootState) => control.reload > 0);
  const appState = useSelector(({ local }: RootState) => local.appState);
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    let isOver = false;
    void hasNetwork().then((there) => !isOver && setIsOffline(!there));
    return () => {
      isOver = true;
    };
  }, [isReading, appState]);
  useEffect(
    () =>
      onNetwork((isThere) => {
        setIsOffline(!isThere);
        if (isThere) serviceAway.set(false);
      }),
    [],
  );
  const isAway = useSyncExternalStore(serviceAway.watch, serviceAway.get);
  const isUnread = useSyncExternalStore(periodUnread.watch, periodUnread.get);
  const isIncomplete = useSyncExternalStore(accountWaits.watch, accountWaits.get);
  return isOffline || isAway || isUnread || isIncomplete;
}
