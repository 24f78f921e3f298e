import { ActivityAction, startActivityAsync } from 'expo-intent-launcher';
import { Linking } from 'react-native';
import { hostOS } from '../host';

/** iOS lets an app open only its own page of the settings, which has its switch for Bluetooth. */
export async function openBluetoothSetting(): Promise<void> {
  if (hostOS() === 'ios') await Linking.openSettings();
  else await startActivityAsync(ActivityAction.BLUETOOTH_SETTINGS);
}
