/*
 * Brings the dialog and share modules of both platforms down to the simulated phone's dialogs and
 * its Share module. Each dialog waits for the index of the chosen button and translates it into
 * the answer that its platform's script expects. Callbacks go through `handset.later`, after the
 * choice is known.
 */
import { constants, type StandIn } from '../StandIn';

interface Words {
  title?: string;
  message: string;
}

/**
 * The order matters as well as the numbers: buttons are offered in the order of these keys.
 */
const keys = { buttonNeutral: -3, buttonNegative: -2, buttonPositive: -1 };
type Key = keyof typeof keys;

/** The phone's own dialogs and its share sheet. */
export const standIn: StandIn = (handset) => {
  const { dialogs } = handset.phone;
  const share = async (url: string) =>
    (await handset.call<{ shared: boolean }>('Share', 'open', { url })).shared;
  return {
    modules: {
      DialogManagerAndroid: {
        ...constants({ buttonClicked: 'clicked', dismissed: 'dismissed', ...keys }),
        async showAlert(
          alert: Words & Partial<Record<Key, string>>,
          _fail: unknown,
          end: (action: string, key?: number) => void,
        ) {
          // Buttons without a label are left out, so indexes count only those shown. With just a
          // negative and a positive button, index 1 means buttonPositive and the app gets -1.
          const shown = (Object.keys(keys) as Key[]).filter((key) => alert[key]);
          const key =
            shown[await dialogs.show({ ...alert, buttons: shown.map((at) => alert[at]!) })];
          // An index that matches no button leaves the key undefined, which is reported as a
          // dismissal.
          handset.later(() => (key ? end('clicked', keys[key]) : end('dismissed')));
        },
      },
      AlertManager: {
        async alertWithArgs(alert: Words & { buttons: object[] }, end: (at: number) => void) {
          // Each button object contributes its values as labels, in order. The index goes back to
          // the app unchanged.
          const at = await dialogs.show({
            ...alert,
            buttons: alert.buttons.flatMap(Object.values),
          });
          handset.later(() => end(at));
        },
      },
      // Android never tells what became of it.
      ShareModule: {
        share: handset.late(({ message }: Words) => {
          void share(message);
          return { action: 'sharedAction' };
        }),
      },
      ActionSheetManager: {
        async showShareActionSheetWithOptions(
          { url }: { url: string },
          _fail: unknown,
          end: (shared: boolean) => void,
        ) {
          const shared = await share(url);
          handset.later(() => end(shared));
        },
      },
    },
    expo: {
      ExpoSharing: {
        isAvailableAsync: undefined,
        shareAsync: handset.late(async (uri: string) => void (await share(uri))),
      },
    },
  };
};
