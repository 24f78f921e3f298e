import type { WidgetConfig } from '@/app/config/faceWidgets';
import { CustomWatchFaceProtocol } from '@/device/protocols/customWatchFace/CustomWatchFaceProtocol';
import { BaseWatchFaceImpl, type WatchFaceData } from './BaseWatchFaceImpl';

/** A Halvo takes a BMP file and doesn't tell what it holds: the app's list is all that is known. */
export class HalvoWatchFaceImpl extends BaseWatchFaceImpl {
  async init(deviceName: string): Promise<void> {
    this.deviceName = deviceName;
    const listed = await this.readWatchFaceListFromFile();
    const hasFiles = await Promise.all(listed.map(this.hasFiles));
    this.watchFaceList = listed.filter((_, at) => hasFiles[at]);
  }

  /** One without them was removed while the disk was too full for the shorter list. */
  private hasFiles = async ({ thumbnailFilename: name }: WatchFaceData): Promise<boolean> =>
    !name || (await this.getThumbnailFromFile(name).catch(() => '')) !== null;

  getWatchFaceList(): WatchFaceData[] {
    return this.watchFaceList;
  }

  async setWatchFace(image: string, widgets: WidgetConfig[], thumbnail: string): Promise<boolean> {
    const temporary = await this.saveBase64ImageToBmpFile(image);
    try {
      if (this.enableProtocol)
        await CustomWatchFaceProtocol.setCustomWatchFace(
          await this.getFilePath(temporary),
          widgets,
        );
      await this.putToSlot(image, thumbnail);
      return true;
    } catch {
      return false;
    } finally {
      await this.deleteFile(temporary);
    }
  }

  putToSlot(image: string, thumbnail: string): Promise<void> {
    return this.record({ image, thumbnail }, this.saveBase64ImageToBmpFile, true);
  }

  protected async deleteFromWatch({ imageFilename }: WatchFaceData): Promise<void> {
    if (this.enableProtocol && imageFilename)
      await CustomWatchFaceProtocol.deleteCustomWatchFace(await this.getFilePath(imageFilename));
  }
}
