/*
 * Tracks in watch.hand which hand the app is setting. Unlocking starts with the minute hand, and
 * locking goes back to NONE.
 */
import { AdjustMode } from '@/app/config/watchAnswers';
import { protocolOf, switches } from '../Protocol';

/**
 * Makes a method that only writes the given mode.
 */
const hand = (mode: AdjustMode) => (watch: { hand: AdjustMode }) => {
  watch.hand = mode;
};

export const protocol = protocolOf('AdjustTimeProtocolModule', {
  unlockTime: hand(AdjustMode.MINUTE),
  adjustMinute: hand(AdjustMode.MINUTE),
  adjustHour: hand(AdjustMode.HOUR),
  lockTime: hand(AdjustMode.NONE),
  getAdjustMode: (watch) => watch.hand,
  // This and the other rotate calls are accepted but move nothing.
  rotateHour: () => {},
  startRotateHour: () => {},
  stopRotateHour: () => {},
  rotateMinute: () => {},
  startRotateMinute: () => {},
  stopRotateMinute: () => {},
  enableEvent: switches('AdjustTimeEvent'),
});
