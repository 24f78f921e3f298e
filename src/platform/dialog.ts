import { Alert } from 'react-native';
import type { SystemDialog } from './phonePort';

/** Shows the phone's own dialog; answers the position of the pressed button, or -1 when it was closed. */
export const systemDialog = (dialog: SystemDialog): Promise<number> =>
  new Promise((resolve) => {
    const { title = '', message, buttons, mustAnswer = false } = dialog;
    Alert.alert(
      title,
      message,
      buttons.map((text, position) => ({ text, onPress: () => resolve(position) })),
      { cancelable: !mustAnswer, onDismiss: () => resolve(-1) },
    );
  });
