import { protocolOf, switches, tells } from '../Protocol';

export const protocol = protocolOf('WatchFaceProtocolModule', {
  getWatchFace: tells('watchFace'),
  setWatchFace: ({ faces }, number) => faces.select(number),
  enableEvent: switches('WatchFaceEvent'),
});
