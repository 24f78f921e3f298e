/*
 * Stores values as JSON files on the phone's disk. A kept record is parsed again only when the
 * disk holds another byte array than at the last look.
 */
import type { Disk } from './disk';

export function readJson<T>(disk: Disk, name: string): T | undefined {
  const file = disk.files.get(name);
  return file && (JSON.parse(new TextDecoder().decode(file)) as T);
}

/**
 * This does not go through `write`, so a full disk does not stop it.
 */
export function writeJson(disk: Disk, name: string, value: unknown): void {
  disk.files.set(name, new TextEncoder().encode(JSON.stringify(value)));
  disk.changed();
}

/** A record that stays on the disk. What was never changed is as at the start. */
export function keptRecord<T extends object>(disk: Disk, name: string, start: T) {
  let file: Uint8Array | undefined;
  let record = start;
  const get = (): Readonly<T> => {
    const written = disk.files.get(name);
    // Arrays are compared by reference, so a file must be replaced and never altered in place.
    // Fields that it lacks come from `start`.
    if (written !== file) record = { ...start, ...readJson<Partial<T>>(disk, name) };
    file = written;
    return record;
  };
  return { get, set: (change: Partial<T>): void => writeJson(disk, name, { ...get(), ...change }) };
}
