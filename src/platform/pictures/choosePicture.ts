/*
 * Opens the camera or the library, then renders the picked picture anew as a JPEG, so that path,
 * size and Base64 text all describe the same saved file. Whatever is thrown on the way becomes a
 * fault word, so callers tell the outcomes apart by the answer.
 */
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  type ImagePickerOptions,
} from 'expo-image-picker';
import type { ChosenPicture, PictureFault, PictureOptions, PictureSource } from '../phonePort';

/**
 * Spreading lets even a thrown null or undefined pass as an empty code. Permission is looked for
 * first; a code without a known word is blamed on the source that was opened.
 */
function faultOf(source: PictureSource, failure: unknown): PictureFault {
  const { code = '' } = { ...(failure as { code?: string }) };
  if (code.includes('PERMISSION')) return 'permissions';
  if (/FILE|IMAGE/.test(code)) return 'image';
  return source === 'camera' ? 'camera' : 'picker';
}

async function saved(uri: string, size: { width?: number; height?: number }) {
  const picture = ImageManipulator.manipulate(uri);
  if (size.width) picture.resize(size);
  const rendered = await picture.renderAsync();
  return rendered.saveAsync({ base64: true, compress: 0.8, format: SaveFormat.JPEG });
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
  };
  try {
    const open = source === 'camera' ? launchCameraAsync : launchImageLibraryAsync;
    const picture = (await open(options)).assets?.[0];
    if (!picture) return undefined;
    // The phone cuts the picture to its shape, in whatever size it was taken.
    const size = cropping ? { width, height } : {};
    // Width and height come from the rendered file, as an uncropped picture keeps its own size,
    // not that of the options.
    const { uri: path, base64: data, ...scaled } = await saved(picture.uri, size);
    if (!data) return 'image';
    return { path, width: scaled.width, height: scaled.height, mime: 'image/jpeg', data };
  } catch (failure) {
    return faultOf(source, failure);
  }
}
