import { Asset } from 'expo-asset';
import { File } from 'expo-file-system';
import type { ImageProps } from 'expo-image';

/** The text of one of the app's SVG files. */
export async function drawingOf(source: ImageProps['source']): Promise<string> {
  const { uri, hash } = Asset.fromModule(source as number);
  // On Android that asset passes for a file that is there already, and is only the name of a resource.
  const copy = await new Asset({ name: '', type: 'svg', uri, hash }).downloadAsync();
  return new File(copy.localUri ?? uri).text();
}
