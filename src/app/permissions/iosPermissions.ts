import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { nativeModule } from '@/platform/native';
import { settingsDialog } from './settingsDialog';

export type IosPermission = 'location' | 'camera' | 'readCalendar' | 'photoLibrary' | 'bluetooth';

export interface PermissionModule {
  requestPermission: (kind: IosPermission) => boolean;
}

export const PermissionUtils = nativeModule<PermissionModule>('PermissionUtilsModule');

const why = (kind: IosPermission) =>
  ({
    location: i18n.t('NSLocationWhenInUseUsageDescription'),
    camera: i18n.t('NSCameraUsageDescription'),
    photoLibrary: i18n.t('NSPhotoLibraryUsageDescription'),
    bluetooth: i18n.t('NSBluetoothPeripheralUsageDescription'),
    readCalendar: i18n.t('PERMISSION_TIP'),
  })[kind];

const ask = (kind: IosPermission) => async (): Promise<boolean> => {
  if (hostOS() === 'android') return true;
  const granted = await PermissionUtils.requestPermission(kind);
  if (!granted && kind !== 'readCalendar') await settingsDialog(why(kind));
  return granted;
};

export const iosPermissions = {
  locationIOS: ask('location'),
  cameraIOS: ask('camera'),
  readCalendarIOS: ask('readCalendar'),
  photoLibraryIOS: ask('photoLibrary'),
  bluetoothIOS: (): void => void settingsDialog(why('bluetooth')),
};
