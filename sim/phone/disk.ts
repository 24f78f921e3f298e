/** What stays on the phone when the app ends. */
export interface Disk {
  texts: Map<string, string>;
  secrets: Map<string, string>;
  files: Map<string, Uint8Array>;
  /** Whether there is no room for anything more of the app. */
  isFull: boolean;
  /** Files that are found half-written when the app reads them next. */
  damaged: Set<string>;
  /** Said after each change; whoever keeps the disk writes it down. */
  changed: () => void;
}

export const createDisk = (): Disk => ({
  texts: new Map(),
  secrets: new Map(),
  files: new Map(),
  isFull: false,
  damaged: new Set(),
  changed: () => {},
});

export function readFile(disk: Disk, name: string): Uint8Array | undefined {
  const file = disk.files.get(name);
  if (!file || !disk.damaged.delete(name)) return file;
  const half = file.slice(0, file.length / 2);
  disk.files.set(name, half);
  return half;
}

/** Writes something of the app: the text or file of that name. */
export function write<T>(disk: Disk, to: Map<string, T>, name: string, content: T): void {
  if (disk.isFull) throw new Error('database or disk is full');
  to.set(name, content);
  disk.changed();
}
