/*
 * Leaves the choice to the page. JSON text knows no undefined, so a null answer is turned into it
 * here.
 */
import { call } from '../page';
import type { ChosenPicture, PictureFault, PictureOptions, PictureSource } from '../phonePort';

export const choosePicture = async (
  source: PictureSource,
  options: PictureOptions,
): Promise<ChosenPicture | PictureFault | undefined> =>
  (await call<ChosenPicture | PictureFault | null>('Pictures', 'choose', source, options)) ??
  undefined;
