import { Settings } from 'react-native-fbsdk-next';
import { buildSettings } from './buildSettings';

/** Readies the sign-in with Facebook, which a build without its id lacks. */
export function initialiseFacebook(): void {
  if (buildSettings().facebookAppId) Settings.initializeSDK();
}
