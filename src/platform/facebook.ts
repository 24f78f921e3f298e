import { Settings } from 'react-native-fbsdk-next';

/** Readies the sign-in with Facebook. */
export const initialiseFacebook = (): void => Settings.initializeSDK();
