import { protocolOf, switches, takes, tells } from '../Protocol';

export const protocol = protocolOf('WatchFaceProtocolModule', {
  getWatchFace: tells('watchFace'),
  setWatchFace: takes('watchFace'),
  enableEvent: switches('WatchFaceEvent'),
});
