import { appendToFile } from '@/platform/storage/files';
import { keyValue } from '@/platform/storage/keyValue';
import { fileStamp } from './fileStamp';
import { logText } from './logText';

const write = (title: string, value: unknown): void => {
  const line = `[Log] - [${new Date().toISOString()}] -[ ${title} ] >>> ${logText(value)}`;
  void FileLogger.logToFile(line);
};

/** Called with a value alone, a line has no title. */
const titled = (args: [title: unknown, value?: unknown]): [string, unknown] =>
  args.length === 1 ? ['no title', args[0]] : [String(args[0]), args[1]];

/** The titled log. Its switch is kept by the phone, so it stays on over a restart. */
export class FileLogger {
  static readonly switch = ['off', 'on'] as const;
  static readonly SOTREKEY = 'logAppSwitch';
  static readonly defaultPath = `log_app_${fileStamp(new Date())}.txt`;
  private static on: boolean | undefined;

  static log(...args: [title: unknown, value?: unknown]): void {
    // A month of history is a long text.
    if (FileLogger.on !== false) write(...titled(args));
  }

  static async setEnable(on: boolean): Promise<void> {
    await keyValue.setItem(FileLogger.SOTREKEY, FileLogger.switch[on ? 1 : 0]);
    FileLogger.on = on;
  }

  static async getEnable(): Promise<boolean> {
    if (FileLogger.on === undefined) {
      const stored = await keyValue.getItem(FileLogger.SOTREKEY).catch(() => null);
      FileLogger.on ??= stored === 'on';
    }
    return FileLogger.on;
  }

  static async logToFile(line: string): Promise<void> {
    try {
      if (await FileLogger.getEnable()) await appendToFile(FileLogger.defaultPath, `${line}\n`);
    } catch {
      // A line that can't be written is lost; whoever logs goes on.
    }
  }

  constructor(private readonly title: string) {}

  log(...args: [title: unknown, value?: unknown]): void {
    const [title, value] = titled(args);
    write(`${this.title} - ${title}`, value);
  }
}
