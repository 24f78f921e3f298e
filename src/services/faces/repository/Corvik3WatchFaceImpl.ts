import { sameValue } from '@/app/calls/sameValue';
import type { WidgetConfig } from '@/app/config/faceWidgets';
import { isConnected } from '@/device/linkState';
import { CustomWatchFaceProtocol } from '@/device/protocols/customWatchFace/CustomWatchFaceProtocol';
import { BaseWatchFaceImpl, type WatchFaceData } from './BaseWatchFaceImpl';

/** What a Corvik3 calls the design that was saved at that time. */
export const faceIdOf = (createTime: number): number => Math.ceil(createTime / 1000);

/** A Corvik3 keeps a list of its own, which the app's follows. */
export class Corvik3WatchFaceImpl extends BaseWatchFaceImpl {
  async init(deviceName: string): Promise<void> {
    if (!deviceName || !isConnected()) return;
    this.deviceName = deviceName;
    const stored = await this.readWatchFaceListFromFile();
    const list = this.checkList(stored, await this.getWatchFaceList());
    this.watchFaceList = stored;
    if (!sameValue(list, stored)) await this.keepOnly(list);
  }

  /** The watch's faces in its order, with what the app knows of each. */
  checkList(stored: WatchFaceData[], ids: number[]): WatchFaceData[] {
    return ids.map((id) => stored.find(({ uuid }) => uuid === id) ?? { uuid: id });
  }

  async getWatchFaceList(): Promise<number[]> {
    return (await CustomWatchFaceProtocol.getCurrentList()).map(Number);
  }

  async setWatchFace(
    image: string,
    widgets: WidgetConfig[],
    thumbnail: string,
    createTime = Date.now(),
  ): Promise<boolean> {
    const temporary: string[] = [];
    try {
      for (const picture of [image, thumbnail])
        temporary.push(await this.saveBase64ImageToPngFile(picture));
      const id = faceIdOf(createTime);
      try {
        const [imagePath = '', thumbnailPath = ''] = await Promise.all(
          temporary.map(this.getFilePath),
        );
        if (this.enableProtocol)
          await CustomWatchFaceProtocol.addCustomWatchFace(imagePath, thumbnailPath, widgets, id);
        await this.putToSlot(image, thumbnail, id);
        return true;
      } catch {
        return false;
      }
    } finally {
      for (const name of temporary) await this.deleteFile(name);
    }
  }

  putToSlot(image: string, thumbnail: string, uuid?: number): Promise<void> {
    return this.record({ image, thumbnail, uuid }, this.saveBase64ImageToPngFile, false);
  }

  /** The watch deletes by position, and its list may have changed since the app's was made. */
  protected async deleteFromWatch({ uuid }: WatchFaceData): Promise<void> {
    const position = (await this.getWatchFaceList()).findIndex((id) => id === uuid);
    if (position >= 0) await CustomWatchFaceProtocol.deleteCustomWatchFaceByIndex(position);
  }
}
