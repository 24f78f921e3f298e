import { CarmeraPermission } from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { hostOS } from '@/platform/host';

/** Asks if it has to. A refusal explains itself. */
export const mayUseCamera = async (): Promise<boolean> =>
  Boolean(await (hostOS() === 'ios' ? iosPermissions.cameraIOS() : CarmeraPermission()));
