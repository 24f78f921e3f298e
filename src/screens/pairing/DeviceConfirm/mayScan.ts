import { CarmeraPermission, LocationPermission } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { hostOS } from '@/platform/host';

/** Asks for all that the way by code needs. Each refusal explains itself. */
export async function mayScan(): Promise<boolean> {
  if (hostOS() === 'ios') return iosPermissions.cameraIOS();
  if (!(await CarmeraPermission()) || !(await LocationPermission())) return false;
  await smartWatchPermissions();
  return true;
}
