import type { Disk } from '../phone/disk';

/** Where the phones of this browser keep their disk. */
export interface DiskKeeper {
  /** Puts back what was there when the page was left. */
  restore: (disk: Disk) => Promise<void>;
  /** Writes the disk down from now on, in place of the one before. */
  follow: (disk: Disk) => void;
}

/**
 * Keeps the phone's disk in the browser's database, so that it is as it was after the page is loaded again. Secrets
 * are written encrypted, under a key that the browser holds and never hands out.
 */
export async function openDiskKeeper(): Promise<DiskKeeper> {
  const store = await openStore();
  const key = (await store.get<CryptoKey>('key')) ?? (await createKey(store));
  let kept: Disk | undefined;
  let waiting: number | undefined;
  let isLeaving = false;

  const write = () => {
    window.clearTimeout(waiting);
    waiting = undefined;
    if (kept) void writeDown(kept, store, key);
  };
  const leave = () => {
    isLeaving = true;
    if (waiting !== undefined) write();
  };
  document.addEventListener('visibilitychange', () => {
    if (document.hidden) leave();
    else isLeaving = false;
  });
  window.addEventListener('pagehide', leave);

  return {
    restore: (disk) => readInto(disk, store, key),
    follow: (disk) => {
      if (kept) kept.changed = () => {};
      kept = disk;
      disk.changed = () => {
        // The app writes its last things down after the page has heard that it ends.
        if (isLeaving) write();
        else waiting ??= window.setTimeout(write, 1000);
      };
    },
  };
}

interface Store {
  get: <T>(name: string) => Promise<T | undefined>;
  put: (name: string, value: unknown) => Promise<void>;
}

async function openStore(): Promise<Store> {
  const opening = indexedDB.open('phone', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('disk');
  const database = await done(opening);
  const disk = (mode: IDBTransactionMode) => database.transaction('disk', mode).objectStore('disk');
  return {
    get: (name) => done(disk('readonly').get(name)),
    put: async (name, value) => void (await done(disk('readwrite').put(value, name))),
  };
}

const done = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error ?? new Error('The browser keeps no data'));
  });

async function createKey(store: Store): Promise<CryptoKey> {
  const key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  await store.put('key', key);
  return key;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  bytes: ArrayBuffer;
}

async function writeDown(disk: Disk, store: Store, key: CryptoKey): Promise<void> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const secrets = new TextEncoder().encode(JSON.stringify([...disk.secrets]));
  const bytes = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, secrets);
  await store.put('secrets', { iv, bytes } satisfies Sealed);
  await store.put('texts', [...disk.texts]);
  await store.put('files', [...disk.files]);
}

async function readInto(disk: Disk, store: Store, key: CryptoKey): Promise<void> {
  const sealed = await store.get<Sealed>('secrets');
  if (sealed) {
    const open = await crypto.subtle.decrypt({ name: 'AES-GCM', iv: sealed.iv }, key, sealed.bytes);
    const secrets = JSON.parse(new TextDecoder().decode(open)) as [string, string][];
    for (const [name, text] of secrets) disk.secrets.set(name, text);
  }
  for (const [name, text] of (await store.get<[string, string][]>('texts')) ?? [])
    disk.texts.set(name, text);
  for (const [name, file] of (await store.get<[string, Uint8Array][]>('files')) ?? [])
    disk.files.set(name, file);
}
