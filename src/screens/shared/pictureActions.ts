import { returnAction } from '@/app/navigation/navigationActions';
import type { StackRoute } from '@/app/navigation/routes';
import {
  androidRequireCameraForWatchface,
  writeExtPermission,
} from '@/app/permissions/androidPrompts';
import { iosPermissions } from '@/app/permissions/iosPermissions';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import type {
  ChosenPicture,
  PictureFault,
  PictureOptions,
  PictureSource,
} from '@/platform/phonePort';
import { choosePicture } from '@/platform/pictures/choosePicture';
import { Toast } from '@/ui/overlays/Toast';

const texts = {
  picker: 'errorPicker',
  camera: 'errorCamera',
  image: 'errorImage',
  permissions: 'errorPermissions',
} as const satisfies Record<PictureFault, string>;

export const mayTakePhotos = (): Promise<boolean | undefined> =>
  hostOS() === 'ios' ? iosPermissions.cameraIOS() : androidRequireCameraForWatchface();

export const maySeePhotos = (): Promise<boolean | undefined> =>
  hostOS() === 'ios' ? iosPermissions.photoLibraryIOS() : writeExtPermission();

export const avatarOptions = { width: 600, height: 600, cropperCircleOverlay: true };

/** What becomes of a picture. It gets whatever its caller gave along. */
type Result<Extra> = (picture: ChosenPicture, extra: Extra) => StoreOperation<unknown>;

const choose =
  (source: PictureSource) =>
  <Extra = undefined>(
    options: Partial<PictureOptions>,
    result: Result<Extra>,
    ...[extra]: undefined extends Extra ? [Extra?] : [Extra]
  ): StoreOperation<Promise<void>> =>
    inSession(async (dispatch) => {
      const picture = await choosePicture(source, {
        width: 600,
        height: 600,
        cropping: true,
        cropperCircleOverlay: false,
        ...options,
      });
      if (typeof picture === 'string') Toast.show(i18n.t(texts[picture]));
      else if (picture) dispatch(result(picture, extra as Extra));
    });

/** Has a photo taken, and does with it what the caller says. */
export const cameraAction = choose('camera');

/** Has a photo chosen, and does with it what the caller says. */
export const photosAction = choose('library');

/** Makes a picture that of the person who signs up, and goes back to the page named. */
export const avatarAction =
  ({ path: uri, width, height, data }: ChosenPicture, next?: StackRoute): StoreOperation =>
  (dispatch) => {
    if (!data) return;
    dispatch(AppActions.cacheAvatar({ uri, width, height }));
    if (next) dispatch(returnAction(next));
  };

/** Lays a picture behind what is shared. */
export const shareBgAction =
  ({ mime, data, width, height }: ChosenPicture): StoreOperation =>
  (dispatch) => {
    const uri = `data:${mime};base64,${data}`;
    if (data) dispatch(AppActions.cacheShareBackground({ uri, width, height }));
  };
