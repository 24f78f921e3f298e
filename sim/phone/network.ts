/*
 * Lets each request of the app pass, wait or fail by a state that is kept on the phone's disk. The
 * state is read anew for each request, so a change also reaches a fetch that was wrapped earlier.
 */
import type { Disk } from './disk';
import { keptRecord } from './jsonFile';

export type NetworkState = 'on' | 'off' | 'slow';

export interface Network {
  readonly state: NetworkState;
  set: (state: NetworkState) => void;
  /** The given fetch as it works over this phone's network. */
  over: (send: typeof fetch) => typeof fetch;
}

const SLOW_MS = 2500;

/** What the app loads of itself lies on the phone. */
const isOnPhone = (input: RequestInfo | URL) => {
  // Only a path with one of these names between two slashes counts as the network;
  // `/outside/maker/` does, while the app's own scripts load even offline.
  const address = typeof input === 'object' && 'url' in input ? input.url : String(input);
  return !/\/(production|preproduction|outside)\//.test(address);
};

export function createNetwork(
  disk: Disk,
  changed: () => void,
  tell: (isThere: boolean) => void,
): Network {
  const kept = keptRecord(disk, 'network.json', { state: 'on' as NetworkState });
  const network: Network = {
    get state() {
      return kept.get().state;
    },
    set: (state) => {
      // Compared before the new state is kept. Going from on to slow tells nothing, as the network
      // is there in both; off to slow tells true.
      const isNews = (state === 'off') !== (network.state === 'off');
      kept.set({ state });
      if (isNews) tell(state !== 'off');
      changed();
    },
    over: (send) => async (input, init) => {
      if (isOnPhone(input)) return send(input, init);
      if (network.state === 'off') throw new Error('fetch failed: the phone is offline');
      if (network.state === 'slow') await new Promise((resolve) => setTimeout(resolve, SLOW_MS));
      return send(input, init);
    },
  };
  return network;
}
