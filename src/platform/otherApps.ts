import { getApplicationIconAsync } from 'expo-intent-launcher';

/** On Android only, which hides every package that `manifestQueries` of the app's configuration doesn't name. */
export async function isAppInstalled(packageName: string): Promise<boolean> {
  try {
    await getApplicationIconAsync(packageName);
    return true;
  } catch (failure) {
    if ((failure as { code?: string }).code === 'ERR_PACKAGE_NOT_FOUND') return false;
    throw failure;
  }
}
