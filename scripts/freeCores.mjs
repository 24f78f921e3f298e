import { availableParallelism } from 'node:os';

/** How many workers fit on this machine when each keeps so many cores busy. */
export const freeCores = (each) => Math.max(1, Math.floor(availableParallelism() / each));
