/** What stays on the phone when the app ends. */
export interface Disk {
  texts: Map<string, string>;
  secrets: Map<string, string>;
  files: Map<string, Uint8Array>;
  /** Said after each change; whoever keeps the disk writes it down. */
  changed: () => void;
  clear: () => void;
}

export function createDisk(): Disk {
  const disk: Disk = {
    texts: new Map(),
    secrets: new Map(),
    files: new Map(),
    changed: () => {},
    clear: () => {
      disk.texts.clear();
      disk.secrets.clear();
      disk.files.clear();
      disk.changed();
    },
  };
  return disk;
}
