import { useEffect, useEffectEvent } from 'react';
import { onNetwork } from '@/platform/network';

/** What couldn't be read without a network is read as soon as there is one again. */
export function useNetworkBack(read: () => unknown): void {
  const readAgain = useEffectEvent(read);
  useEffect(() => onNetwork((isThere) => isThere && void readAgain()), []);
}
