import { idle, type StandIn } from '../StandIn';

/** Links, the phone's settings, and Android's intents. */
export const standIn: StandIn = (handset) => {
  const { phone, os } = handset;
  const links = {
    ...idle('addListener', 'removeListeners'),
    getInitialURL: handset.late(() => handset.call('App', 'startLink')),
    openURL: handset.late((link: string) => handset.call('Links', 'open', link)),
    openSettings: handset.late(() => phone.permissions.openSettings()),
  };
  const startActivity = handset.late(async (action: string) => {
    if (action === 'android.settings.BLUETOOTH_SETTINGS')
      await handset.call('BluetoothUtilsModule', 'openBluetoothSetting');
    else phone.permissions.openSettings();
    return { resultCode: 0 };
  });
  const getApplicationIcon = handset.late(async (name: string) => {
    if (await handset.call('Links', 'hasPackage', name)) return '';
    throw handset.failure('ERR_PACKAGE_NOT_FOUND', `Package not found: ${name}`);
  });
  return {
    modules: { [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: links },
    expo:
      os === 'android' ? { ExpoIntentLauncher: { startActivity, getApplicationIcon } } : undefined,
  };
};
