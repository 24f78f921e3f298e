import { useEffect } from 'react';
import { onNetwork } from '@/platform/network';
import { showsReads } from '@/sync/home/periodUnread';
import { refreshHomeUI } from '@/sync/home/refreshHomeUI';

/** What couldn't be read without a network is read as soon as there is one again. */
export function useNetworkBack(): void {
  useEffect(() => {
    const stop = onNetwork((isThere) => isThere && void refreshHomeUI());
    return () => {
      stop();
      showsReads([]);
    };
  }, []);
}
