import type { View } from 'react-native';
import { CORVIK3, HALVO } from '@/app/config/productIds';
import { AppStorage } from '@/app/store/AppStorage';
import type { SnapshotOptions } from '@/platform/phonePort';
import { snapshot } from '@/platform/pictures/snapshot';

interface Options extends Partial<Pick<SnapshotOptions, 'result'>> {
  /** In pixels. */
  width?: number;
  height?: number;
}

const sizedBy =
  (sizes: Record<string, number>) =>
  async (view: View | null, options: Options = {}): Promise<string | undefined> => {
    const size = sizes[(await AppStorage.getStorage())?.deviceType ?? ''];
    if (!size) return undefined;
    const { result = 'base64', width = size, height = size } = options;
    return snapshot(view, { result, pixels: { width, height } });
  };

/** The view as a PNG picture with the pixels of the stored watch's screen; nothing for a watch without custom faces. */
export const takeSnapshot = sizedBy({ [HALVO]: 240, [CORVIK3]: 390 });

/** The same in the size of a Corvik3's thumbnails. */
export const takeSnapshotCorvik3 = sizedBy({ [CORVIK3]: 280 });
