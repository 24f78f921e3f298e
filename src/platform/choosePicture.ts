/*
 * Opens the camera or the photo library and turns each outcome into an answer: a picture with its
 * data, the name of a fault, or undefined. What the picker throws is caught and sorted by its
 * code, so callers tell the cases apart by the answer.
 */
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';
import type { ChosenPicture, PictureFault, PictureOptions, PictureSource } from './phonePort';

function faultOf(source: PictureSource, failure: unknown): PictureFault {
  // Spreading turns a failure of null or undefined into an empty object, so reading its code can't
  // throw.
  const { code = '' } = { ...(failure as { code?: string }) };
  // The order counts: a code that names both a permission and an image is a matter of permissions.
  if (code.includes('PERMISSION')) return 'permissions';
  if (/FILE|IMAGE/.test(code)) return 'image';
  return source === 'camera' ? 'camera' : 'picker';
}

/** Has a photo taken or chosen. Nothing is answered when the person turned back. */
export async function choosePicture(
  source: PictureSource,
  { width, height, cropping, cropperCircleOverlay }: PictureOptions,
): Promise<ChosenPicture | PictureFault | undefined> {
  const options: ImagePickerOptions = {
    mediaTypes: 'images',
    allowsEditing: cropping,
    aspect: [width, height],
    shape: cropperCircleOverlay ? 'oval' : 'rectangle',
    base64: true,
    quality: 0.8,
  };
  try {
    const open = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const picture = (await open(options)).assets?.[0];
    if (!picture) return undefined;
    // Without base64 there is nothing to hand on as `data`, so this is a fault and not a turning
    // back.
    if (!picture.base64) return 'image';
    const { uri: path, mimeType: mime = 'image/jpeg', base64: data } = picture;
    return { path, width: picture.width, height: picture.height, mime, data };
  } catch (failure) {
    return faultOf(source, failure);
  }
}
