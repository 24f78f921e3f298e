import { notBuilt } from '../../notBuilt';

export const updateWatchface = notBuilt<(number: number) => Promise<void>>('updateWatchface');
