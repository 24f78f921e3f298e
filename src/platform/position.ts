import { Accuracy, getCurrentPositionAsync, getForegroundPermissionsAsync } from 'expo-location';
import type { Coordinates } from './phonePort';

/** Whether the app may locate the phone. Nobody is asked. */
export const mayLocate = async (): Promise<boolean> =>
  (await getForegroundPermissionsAsync()).granted;

/** Where the phone roughly is. It fails without the permission, and may never answer without a fix. */
export async function currentPosition(): Promise<Coordinates> {
  const { coords } = await getCurrentPositionAsync({
    accuracy: Accuracy.Balanced,
    // Android would otherwise interrupt the person whenever location services are off.
    mayShowUserSettingsDialog: false,
  });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
