import type { Disk } from './disk';

export function readJson<T>(disk: Disk, name: string): T | undefined {
  const file = disk.files.get(name);
  return file && (JSON.parse(new TextDecoder().decode(file)) as T);
}

export function writeJson(disk: Disk, name: string, value: unknown): void {
  disk.files.set(name, new TextEncoder().encode(JSON.stringify(value)));
  disk.changed();
}
