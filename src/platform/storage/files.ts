import { File, Paths } from 'expo-file-system';
import { hostOS } from '../host';

/** Logs lie among the caches on Android, where the phone may remove them, and among the documents on iOS. */
const folder = () => (hostOS() === 'android' ? Paths.cache : Paths.document);

export async function appendToFile(name: string, text: string): Promise<void> {
  const file = new File(folder(), name);
  if (!file.exists) file.create();
  const handle = file.open();
  try {
    handle.offset = handle.size;
    handle.writeBytes(new TextEncoder().encode(text));
  } finally {
    handle.close();
  }
}

/** Takes a path as `download` answers it. Fails when there is no such file. */
export async function deleteFile(path: string): Promise<void> {
  new File(`file://${encodeURI(path)}`).delete();
}
