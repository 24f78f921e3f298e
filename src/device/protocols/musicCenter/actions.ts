import { notBuilt } from '../../notBuilt';

export const startMusicCenter = notBuilt<() => Promise<void>>('startMusicCenter');
