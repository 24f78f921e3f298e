import { File, Paths } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { hostOS } from '../host';

/** Keeps a picture among the phone's photos. It is given by a file's address or path, or as a data URI. */
export async function savePhoto(picture: string): Promise<void> {
  // iOS refuses an app that never asked. Android's permission is asked for by the screens.
  if (hostOS() === 'ios') await requestPermissionsAsync(true);
  const [, ending, bytes] = /^data:image\/(\w+)[^,]*;base64,(.*)$/s.exec(picture) ?? [];
  if (bytes === undefined) {
    await Asset.create(picture.startsWith('/') ? `file://${encodeURI(picture)}` : picture);
    return;
  }
  const file = new File(Paths.cache, `photo-${Date.now()}.${ending}`);
  file.create({ overwrite: true });
  file.write(bytes, { encoding: 'base64' });
  await Asset.create(file.uri).finally(() => file.delete());
}
