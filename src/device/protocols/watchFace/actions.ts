import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { canActive } from '../../canActive';
import { WatchFaceProtocol } from './WatchFaceProtocol';

/** Shows the face of that number on the watch, and tells whether that went well. */
export const updateWatchface = canActive(
  async (number: number): Promise<void> => {
    const isSet = await WatchFaceProtocol.setWatchFace(number).then(
      () => true,
      () => false,
    );
    Toast.show(i18n.t(isSet ? 'setupSuccess' : 'setupFail'));
  },
  'IWatchFaceProtocol',
  true,
);
