import { noop } from '@/app/utils/wrappers/noop';
import { canActive } from '../../canActive';
import { MusicCenterProtocol } from './MusicCenterProtocol';

export const startMusicCenter = canActive((): void => {
  MusicCenterProtocol.startMusicCenter().catch(noop);
}, 'IMusicCenterProtocol');
