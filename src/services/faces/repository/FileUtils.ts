import { nativeModule } from '@/platform/native';

/** The host app's files, a folder for each watch. Pictures come and go as Base64 text. */
export interface FileUtilsModule {
  write: (text: string, folder: string, name: string) => void;
  /** Null when there is no such file. */
  read: (folder: string, name: string) => string | null;
  writeBmp: (png: string, folder: string, name: string) => void;
  writePng: (png: string, folder: string, name: string) => void;
  readBmp: (folder: string, name: string) => string;
  getFilePath: (folder: string, name: string) => string;
  delete: (folder: string, name: string) => void;
}

export const FileUtils = nativeModule<FileUtilsModule>('FileUtilsModule');

/** A Bluetooth name can be anything; as a folder it must stay one step of a path. */
export const folderOf = (deviceName: string): string =>
  /^\.+$/.test(deviceName)
    ? deviceName.replaceAll('.', '%2E')
    : deviceName.replace(/[/\\%\u0000-\u001f\u007f-\u009f]/g, encodeURIComponent);
