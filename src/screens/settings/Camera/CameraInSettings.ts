/*
 * Adds a settings row that opens the camera once both permission checks have passed.
 */
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { noop } from '@/app/utils/wrappers/noop';
import { i18n } from '@/i18n/i18n';
import { actionTab, lists, opens } from '../sideTab';
import { mayUseCamera } from './mayUseCamera';

async function openCamera(): Promise<void> {
  // The checks run one after the other: a refused camera ends it before the photo library is asked
  // for.
  if ((await mayUseCamera()) && (await iosPermissions.photoLibraryIOS())) opens('Camera')();
}

export const CameraInSettings = actionTab(() => ({
  tabBarIconName: 'camera1',
  tabBarColor: '#c6ce83',
  tabBarLabel: i18n.t('CAMERA'),
  filterCondition: lists('ITakePhotoProtocol'),
  tabBarOnPress: () => void openCamera().catch(noop),
}));
