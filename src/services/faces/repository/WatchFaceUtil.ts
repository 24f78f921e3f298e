import { devices } from '@/app/config/devices';
import { DeviceType } from '@/app/config/DeviceType';
import type { WidgetConfig } from '@/app/config/faceWidgets';
import type { BaseWatchFaceImpl } from './BaseWatchFaceImpl';
import { Corvik3WatchFaceImpl } from './Corvik3WatchFaceImpl';
import { HalvoWatchFaceImpl } from './HalvoWatchFaceImpl';

let current: BaseWatchFaceImpl = new HalvoWatchFaceImpl();

/** The custom faces of the current watch. */
export const WatchFaceUtil = {
  /** Begins an empty record of the model's kind. */
  initRepository(type?: DeviceType): void {
    const isCorvik3 = type === DeviceType.Corvik3 || type === DeviceType.Corvik3Lite;
    current = isCorvik3 ? new Corvik3WatchFaceImpl() : new HalvoWatchFaceImpl();
  },
  init: (deviceName: string) => current.init(deviceName),
  getCount: () => current.getCount(),
  getThumbnail: (index: number) => current.getThumbnail(index),
  getWatchFaceList: () => current.getWatchFaceList(),
  setWatchFace: (image: string, widgets: WidgetConfig[], thumbnail: string, createTime?: number) =>
    current.setWatchFace(image, widgets, thumbnail, createTime),
  putToSlot: (image: string, thumbnail: string) => current.putToSlot(image, thumbnail),
  delete: (index: number) => current.delete(index),
  deleteAll: () => current.deleteAll(),
  clearCache: () => current.clearCache(),
};

/** Empties the record of a watch, which needn't be there: after a reset it shows its presets alone. */
export async function forgetFaces(deviceName: string): Promise<void> {
  const record = new HalvoWatchFaceImpl();
  await record.init(deviceName);
  if (record.getCount() > 0) await record.clearCache();
}

/** Opens the record of a watch, which is named by product id and Bluetooth name. */
export function openRepository({ type = '', name }: { type?: string; name?: string }) {
  WatchFaceUtil.initRepository(devices[type]?.type);
  return WatchFaceUtil.init(name || 'test');
}
