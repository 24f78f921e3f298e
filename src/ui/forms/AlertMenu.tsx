import { RemindMode } from '@/app/config/reminders';
import { mixin } from '../theme/mixin';
import { AlertModeMenu, type AlertModeMenuProps } from './AlertModeMenu';

const modes = [
  ['ring', RemindMode.RING],
  ['shake', RemindMode.VIBRATION],
  ['ringAndShake', RemindMode.RING_VIBRATION],
  ['ring2x', RemindMode.DOUBLE_RING],
  ['shake2x', RemindMode.DOUBLE_VIBRATION],
] as const;

/** How the watch alerts of a reminder or of the phone's notifications. */
export const AlertMenu = ({
  style = { width: mixin.zoom(250) },
  ...rest
}: AlertModeMenuProps<RemindMode>) => <AlertModeMenu modes={modes} style={style} {...rest} />;
