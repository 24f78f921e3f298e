import { appendToFile } from '@/platform/storage/files';
import { fileStamp } from './fileStamp';
import { logText } from './logText';

/** The tagged log: a line is written while file logging is on and its tag, or the logger itself, is enabled. */
export class Logger {
  static readonly logFilePath = `log_${fileStamp(new Date())}.txt`;
  static isEnableFileLog = false;
  static readonly enableTagSet = new Set<string>();

  static enableFileLog(on: boolean): void {
    Logger.isEnableFileLog = on;
  }

  static enableLog(tag: string, on: boolean): void {
    if (on) Logger.enableTagSet.add(tag);
    else Logger.enableTagSet.delete(tag);
  }

  private enabled = false;

  constructor(private readonly tag: string) {}

  enable(on: boolean): this {
    this.enabled = on;
    return this;
  }

  isEnable(): boolean {
    return this.enabled || Logger.enableTagSet.has(this.tag);
  }

  log(...values: unknown[]): void {
    if (!this.isEnable() || !Logger.isEnableFileLog) return;
    const text = values.map((value) => ` ${typeof value === 'string' ? value : logText(value)}`);
    const line = `${new Date().toISOString()} ${this.tag} ${text.join('')}\n`;
    appendToFile(Logger.logFilePath, line).catch(() => {});
  }

  warn(...values: unknown[]): void {
    this.log(...values);
  }
}
