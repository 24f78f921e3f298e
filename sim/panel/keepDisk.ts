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
  let sealed: Sealed | undefined;
  let sealedText = '';
  let waiting: number | undefined;
  let isLeaving = false;

  // All at once and without a wait, for a page that is left doesn't get to what comes later.
  const write = () => {
    window.clearTimeout(waiting);
    waiting = undefined;
    if (kept && sealed)
      store.put({ secrets: sealed, texts: [...kept.texts], files: [...kept.files] });
  };
  const writeLater = () => {
    // The app writes its last things down after the page has heard that it ends.
    if (isLeaving) write();
    else waiting ??= window.setTimeout(write, 1000);
  };
  const takeNote = async (disk: Disk) => {
    writeLater();
    const text = JSON.stringify([...disk.secrets]);
    if (text === sealedText) return;
    sealedText = text;
    const latest = await seal(text, key);
    if (text !== sealedText) return;
    sealed = latest;
    writeLater();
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
      disk.changed = () => void takeNote(disk);
      disk.changed();
    },
  };
}

interface Store {
  get: <T>(name: string) => Promise<T | undefined>;
  put: (values: Record<string, unknown>) => void;
}

async function openStore(): Promise<Store> {
  const opening = indexedDB.open('phone', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('disk');
  const database = await done(opening);
  return {
    get: (name) => done(database.transaction('disk').objectStore('disk').get(name)),
    put: (values) => {
      const transaction = database.transaction('disk', 'readwrite');
      for (const [name, value] of Object.entries(values))
        transaction.objectStore('disk').put(value, name);
      transaction.commit();
    },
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
  store.put({ key });
  return key;
}

interface Sealed {
  iv: Uint8Array<ArrayBuffer>;
  bytes: ArrayBuffer;
}

async function seal(text: string, key: CryptoKey): Promise<Sealed> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const plain = new TextEncoder().encode(text);
  return { iv, bytes: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, key, plain) };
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
