import { md5 } from 'js-md5';
import type { WidgetConfig } from '@/app/config/faceWidgets';
import { fieldsOf } from '@/app/net/fieldsOf';
import { CustomWatchFaceProtocol } from '@/device/protocols/customWatchFace/CustomWatchFaceProtocol';
import { FileUtils, folderOf } from './FileUtils';

/** A face on the watch. Of one that another phone sent, only the `uuid` is known. */
export interface WatchFaceData {
  imageMd5?: string;
  imageFilename?: string;
  thumbnailFilename?: string;
  /** What a Corvik3 calls it. */
  uuid?: number;
}

export const succeeds = (work: Promise<unknown>): Promise<boolean> =>
  work.then(
    () => true,
    () => false,
  );

const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

function asEntry(stored: unknown): WatchFaceData {
  const { imageMd5, imageFilename, thumbnailFilename, uuid } = fieldsOf(stored);
  return {
    imageMd5: text(imageMd5),
    imageFilename: text(imageFilename),
    thumbnailFilename: text(thumbnailFilename),
    uuid: typeof uuid === 'number' ? uuid : undefined,
  };
}

let lastFileTime = 0;

/** The app's record of the custom faces on one watch, and their files. Pictures are PNG, as Base64 text. */
export abstract class BaseWatchFaceImpl {
  readonly maxSlot = 4;
  readonly configFile = 'watchface_config.cfg';
  /** Without it only the record changes, and the watch isn't told. */
  enableProtocol = true;
  deviceName = '';
  /** The oldest first. */
  watchFaceList: WatchFaceData[] = [];

  abstract init(deviceName: string): Promise<void>;
  abstract getWatchFaceList(): WatchFaceData[] | Promise<number[]>;
  /** Answers whether the face was sent and recorded. */
  abstract setWatchFace(
    image: string,
    widgets: WidgetConfig[],
    thumbnail: string,
    createTime?: number,
  ): Promise<boolean>;
  /** Records a face without sending it. */
  abstract putToSlot(image: string, thumbnail: string, uuid?: number): Promise<void>;
  protected abstract deleteFromWatch(entry: WatchFaceData): Promise<void>;

  getCount(): number {
    return this.watchFaceList.length;
  }

  /** Null beyond the list, and the empty text for a face without a thumbnail. */
  async getThumbnail(index: number): Promise<string | null> {
    const entry = this.watchFaceList[index];
    if (!entry) return null;
    const name = entry.thumbnailFilename;
    return (name && (await this.getThumbnailFromFile(name))) || '';
  }

  async delete(index: number): Promise<boolean> {
    const entry = this.watchFaceList[index];
    if (!entry || !(await succeeds(this.deleteFromWatch(entry)))) return false;
    await this.keepOnly(this.watchFaceList.filter((each) => each !== entry));
    return true;
  }

  async deleteAll(): Promise<boolean> {
    const isEmpty =
      !this.enableProtocol || (await succeeds(CustomWatchFaceProtocol.deleteAllCustomWatchFace()));
    if (isEmpty) await this.clearCache();
    return isEmpty;
  }

  clearCache(): Promise<void> {
    return this.keepOnly([]);
  }

  /** Follows a watch that has given up faces. Their files go first: on a full disk they make room for the list. */
  protected async keepOnly(list: WatchFaceData[]): Promise<void> {
    const gone = this.watchFaceList.filter((entry) => !list.includes(entry));
    this.watchFaceList = list;
    await Promise.all(gone.map((entry) => this.deleteLocalFile(entry)));
    await succeeds(this.writeWatchFaceListToFile(list));
  }

  /** Appends a face, in place of the entry with the same picture if it `replaces`, else of the oldest in a full list. */
  protected async record(
    { image, thumbnail, uuid }: { image: string; thumbnail: string; uuid?: number },
    saveImage: (image: string) => Promise<string>,
    replaces: boolean,
  ): Promise<void> {
    const list = this.watchFaceList;
    const entry: WatchFaceData = { imageMd5: md5(image) };
    const same = replaces ? list.find(({ imageMd5 }) => imageMd5 === entry.imageMd5) : undefined;
    const leaving = same ?? (list.length === this.maxSlot ? list[0] : undefined);
    try {
      entry.imageFilename = await saveImage(image);
      entry.thumbnailFilename = await this.saveThumbnailToFile(thumbnail);
      entry.uuid = uuid;
      const next = [...list.filter((each) => each !== leaving), entry];
      await this.writeWatchFaceListToFile(next);
      this.watchFaceList = next;
    } catch (failure) {
      await this.deleteLocalFile(entry);
      throw failure;
    }
    if (leaving) await this.deleteLocalFile(leaving);
  }

  protected async deleteLocalFile({ imageFilename, thumbnailFilename }: WatchFaceData) {
    if (!imageFilename) return;
    await this.deleteFile(imageFilename);
    if (thumbnailFilename) await this.deleteFile(thumbnailFilename);
  }

  /** A file that stays is no reason to tell of a failure. */
  protected async deleteFile(name: string): Promise<void> {
    await succeeds(FileUtils.delete(this.folder, name));
  }

  protected saveBase64ImageToBmpFile = (image: string) => this.save('writeBmp', image);
  protected saveBase64ImageToPngFile = (image: string) => this.save('writePng', image);
  protected saveThumbnailToFile = (thumbnail: string) => this.save('write', thumbnail);
  protected getThumbnailFromFile = (name: string) => FileUtils.read(this.folder, name);
  protected getBase64ImageFromPath = (name: string) => FileUtils.readBmp(this.folder, name);
  protected getFilePath = (name: string) => FileUtils.getFilePath(this.folder, name);

  /** A damaged file is an empty list. */
  protected async readWatchFaceListFromFile(): Promise<WatchFaceData[]> {
    const stored = (await FileUtils.read(this.folder, this.configFile)) ?? '';
    try {
      // The rest of an earlier, longer list may follow.
      const list = stored.slice(stored.indexOf('['), stored.indexOf(']') + 1);
      return (JSON.parse(list) as unknown[]).map(asEntry);
    } catch {
      return [];
    }
  }

  protected writeWatchFaceListToFile(list: WatchFaceData[]): Promise<void> {
    return FileUtils.write(JSON.stringify(list), this.folder, this.configFile);
  }

  /** The time in ms; a second file within the same one takes the next. */
  protected genFileName(): string {
    lastFileTime = Math.max(Date.now(), lastFileTime + 1);
    return String(lastFileTime);
  }

  private get folder(): string {
    return folderOf(this.deviceName);
  }

  private async save(how: 'write' | 'writeBmp' | 'writePng', content: string): Promise<string> {
    const name = this.genFileName();
    await FileUtils[how](content, this.folder, name);
    return name;
  }
}
