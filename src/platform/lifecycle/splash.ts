import * as SplashScreen from 'expo-splash-screen';

/** The phone's own picture stays until the first screen is known. */
export const splash = {
  keep: (): void => void SplashScreen.preventAutoHideAsync().catch(() => {}),
  hide: (): void => void SplashScreen.hideAsync().catch(() => {}),
};
