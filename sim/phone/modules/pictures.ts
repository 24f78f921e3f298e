/*
 * Lets a person pick a picture in a dialog and returns it as a JPEG of the size the app asked for.
 * The camera offers the built-in photos alone; the library puts those that the app has saved ahead
 * of them. The index of the pressed button decides between a picture, a fault and null, so the
 * buttons must keep the order of the pictures.
 */
import { goalBackgrounds } from '@/app/config/pictures';
import type {
  ChosenPicture,
  PictureFault,
  PictureOptions,
  PictureSource,
} from '@/platform/phonePort';
import portrait from '@/static/Phone/portrait.svg';
import type { PhoneModule } from '../Phone';
import type { PhotoLibrary } from './photoLibrary';

const photos = {
  Portrait: portrait,
  Mountains: goalBackgrounds.activeMinutes,
  Lake: goalBackgrounds.distance,
};

/** The middle of the photo, as large as was asked for. */
async function developed(
  address: string,
  { width, height }: PictureOptions,
): Promise<ChosenPicture> {
  const photo = new Image();
  photo.src = address;
  // The photo's width and height are 0 until it has loaded, and the scale below divides by them.
  await photo.decode();
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width, height });
  // The larger ratio covers the whole canvas, and the overhang is cut off evenly. A 400 by 200
  // photo asked for at 100 by 100 gets the scale 0.5, becomes 200 by 100 and is drawn from x =
  // -50.
  const scale = Math.max(width / photo.width, height / photo.height);
  const [w, h] = [photo.width * scale, photo.height * scale];
  canvas.getContext('2d')?.drawImage(photo, (width - w) / 2, (height - h) / 2, w, h);
  const mime = 'image/jpeg';
  const path = canvas.toDataURL(mime, 0.8);
  return { path, width, height, mime, data: path.split(',')[1] ?? '' };
}

/** Camera and photo library: a few photos to choose from, or to turn back, or something fails. */
export const module: PhoneModule = {
  name: 'Pictures',
  create: (phone) => ({
    choose: async (
      source: PictureSource,
      options: PictureOptions,
    ): Promise<ChosenPicture | PictureFault | null> => {
      const isCamera = source === 'camera';
      const saved = isCamera ? [] : phone.module<PhotoLibrary>('PhotoLibrary').photos();
      const thumbnails = Object.fromEntries(
        saved.map((photo, at) => [`Saved photo ${at + 1}`, photo]),
      );
      const offered = { ...thumbnails, ...photos };
      const pressed = await phone.dialogs.show({
        thumbnails,
        title: isCamera ? 'Camera' : 'Photos',
        message: isCamera ? 'What is in front of it?' : 'Which one?',
        buttons: [...Object.keys(offered), 'Fail', 'Cancel'],
      });
      const address = Object.values(offered)[pressed];
      if (address) return developed(String(address), options);
      // With two saved photos the pictures take 0 to 4, so 5 is Fail and 6 is Cancel. Cancel, or
      // no button, gives null.
      const hasFailed = pressed === Object.keys(offered).length;
      return hasFailed ? (isCamera ? 'camera' : 'picker') : null;
    },
  }),
};
