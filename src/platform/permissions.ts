import { enableNetworkProviderAsync, hasServicesEnabledAsync } from 'expo-location';
import { Linking, PermissionsAndroid, type Permission } from 'react-native';
import type { LocationDialog, PermissionResult } from './phonePort';

/** What the phone lets the app do. Permissions go by Android's names, without "android.permission.". */
export const androidPermissions = {
  check: (name: string): Promise<boolean> => PermissionsAndroid.check(fullName(name)),

  request: async <Name extends string>(names: Name[]): Promise<Record<Name, PermissionResult>> => {
    const answers = await PermissionsAndroid.requestMultiple(names.map(fullName));
    return Object.fromEntries(names.map((name) => [name, answers[fullName(name)]])) as Record<
      Name,
      PermissionResult
    >;
  },
};

const fullName = (name: string) => `android.permission.${name}` as Permission;

/** Asks for the phone's location services to be on. The phone's own dialog has its own words. */
export async function requireLocationServices(_dialog: LocationDialog): Promise<string> {
  if (await hasServicesEnabledAsync()) return 'already-enabled';
  await enableNetworkProviderAsync();
  return 'enabled';
}

/** Opens the app's page in the phone's settings. */
export const openAppSettings = (): Promise<void> => Linking.openSettings();
