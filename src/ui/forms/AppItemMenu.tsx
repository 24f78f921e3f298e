/*
 * Hands `AlertModeMenu` the five `RemindAppItem` values with their signs and passes the caller's
 * props on.
 */
import { RemindAppItem } from '@/app/config/notifications';
import { AlertModeMenu, type AlertModeMenuProps } from './AlertModeMenu';

/**
 * The buttons are drawn in this order.
 */
const modes = [
  ['ringAndShake', RemindAppItem.RING_VIBRATION],
  ['ring', RemindAppItem.RING],
  ['shake', RemindAppItem.VIBRATION],
  ['shake2x', RemindAppItem.DOUBLE_VIBRATION],
  ['ring2x', RemindAppItem.DOUBLE_RING],
] as const;

/** How the watch alerts of one app's notifications. */
export const AppItemMenu = (props: AlertModeMenuProps<RemindAppItem>) => (
  <AlertModeMenu modes={modes} {...props} />
);
