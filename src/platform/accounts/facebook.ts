import { buildSettings } from '../buildSettings';

/** Readies the sign-in with Facebook. A build without its id doesn't contain the package's native half. */
export function initialiseFacebook(): void {
  if (!buildSettings().facebookAppId) return;
  import('react-native-fbsdk-next')
    .then(({ Settings }) => Settings.initializeSDK())
    .catch(() => {});
}
