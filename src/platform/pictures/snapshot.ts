import { PixelRatio, type View } from 'react-native';
import { captureRef } from 'react-native-view-shot';
import { hostOS } from '../host';
import type { SnapshotOptions } from '../phonePort';

/** A PNG picture of the view as it is drawn. Android finds only views with `collapsable={false}`. */
export async function snapshot(
  view: View | null,
  { result, pixels }: SnapshotOptions,
): Promise<string> {
  if (!view) throw new Error('The view is not drawn');
  // iOS takes the size in points.
  const density = hostOS() === 'ios' ? PixelRatio.get() : 1;
  const size = pixels && { width: pixels.width / density, height: pixels.height / density };
  const picture = await captureRef(view, { format: 'png', result, ...size });
  // iOS names its file by a bare path, and may break Base64 into lines.
  if (result === 'tmpfile') return picture.startsWith('/') ? `file://${picture}` : picture;
  return picture.replace(/\s/g, '');
}
