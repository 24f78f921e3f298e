import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface AlertOptions {
  /** The title, in fragments that are joined with blanks. */
  labels?: readonly string[];
  /** What stands under the title, in fragments too. */
  message?: readonly string[];
  /** Shows the confirm button. */
  confirm?: boolean;
  /** Shows the close button. */
  cancel?: boolean;
  /** Called before the card closes. */
  onConfirm?: () => void;
  onCancel?: () => void;
  /** Called once the card has gone, however: by a button, the back key, `closeAlert` or another card. */
  onClose?: () => void;
  /** Drawn in place of the title, the message and the buttons. */
  modal?: ReactElement;
  style?: {
    backgroundStyle?: StyleProp<ViewStyle>;
    animationType?: 'fade' | 'slide' | 'none';
  };
  /** It is the one card that stays when the session ends. */
  saysWhySignedOut?: boolean;
  /** A press beside the card closes it, without `onCancel`. */
  shouldCloseOnOverlayPress?: boolean;
}
