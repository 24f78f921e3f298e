import type { View } from 'react-native';
import type { SnapshotOptions } from '../phonePort';

/** A browser has no files: a data URI stands for the temporary one. */
export async function snapshot(
  view: View | null,
  { result, pixels }: SnapshotOptions,
): Promise<string> {
  if (!view) throw new Error('The view is not drawn');
  const pictures = [...(view as unknown as HTMLElement).querySelectorAll('img')];
  const [{ captureRef }] = await Promise.all([
    import('react-native-view-shot'),
    Promise.allSettled(pictures.map((picture) => picture.decode())),
  ]);
  return captureRef(view, {
    format: 'png',
    result: result === 'base64' ? 'base64' : 'data-uri',
    ...pixels,
  });
}
