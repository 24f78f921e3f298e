import { Devices } from '../devices/Devices';
import { underWay } from './atRest';

// Tells `atRest` of requests and of the devices' waits. It has to be read before the phone, which keeps the fetch it finds.

/** For requests that may never be answered. */
export const unfollowedFetch = globalThis.fetch;

globalThis.fetch = async (...args) => {
  const response = await underWay(unfollowedFetch(...args));
  for (const name of ['json', 'text', 'arrayBuffer', 'blob'] as const) {
    const read: () => Promise<unknown> = response[name].bind(response);
    Object.defineProperty(response, name, { value: () => underWay(read()) });
  }
  return response;
};

/** A device that takes longer is meant to be slow: the test goes on meanwhile. */
const LONGEST_MS = 1000;

const { later } = Devices.prototype;
Devices.prototype.later = function (ms) {
  const wait = later.call(this, ms);
  const real = ms * this.pace;
  // By a test's own clock no time passes while the test waits.
  return 'clock' in setTimeout || real < 1 || real > LONGEST_MS ? wait : underWay(wait);
};
