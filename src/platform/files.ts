import { File, Paths } from 'expo-file-system';
import { hostOS } from './host';

/** Where people can reach a file of the app: the caches folder on Android, the documents on iOS. */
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
