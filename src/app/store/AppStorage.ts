import { keyValue } from '@/platform/storage/keyValue';
import type { AccountState } from './types/account';
import type { SignUpProfile } from './types/cache';
import type { EbroltState } from './types/ebrolt';
import type { Equalizer, Goals, SecondTimeZone, WeatherConfig } from './types/local';
import type { WearableDevice } from './types/WearableDevice';

export const APPSTORAGE = 'AppStorage';

/** What outlives the store's resets: whose data the phone holds, its last device, settings kept across sign-out. */
export interface AppStorageRecord {
  id?: string;
  inChina?: boolean;
  email?: string;
  lastCheckEmailTime?: number;
  deviceType?: string;
  /** The empty text after an unpair. */
  device?: WearableDevice | '';
  firmwareInformation?: string;
  /** Not all of them when they were set before the account's were known. */
  goals?: Partial<Goals>;
  secondTimeZone?: SecondTimeZone;
  weatherConfig?: WeatherConfig;
  equalizer?: Equalizer;
  ebrolt?: EbroltState;
  /** Where older versions kept what the account service had yet to be told. */
  entered?: Partial<SignUpProfile> | null;
  pairings?: AccountState['pairings'];
}

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Each is one thing: what the watch or the city before it had doesn't belong to the next. */
const replacedWhole = ['device', 'secondTimeZone'];

/** Lays the fields over the stored ones, records field by field; lists and all else are replaced. */
function laidOver(stored: Fields, fields: Fields): Fields {
  const merged = { ...stored };
  for (const [name, value] of Object.entries(fields)) {
    const before = merged[name];
    const merges = !replacedWhole.includes(name) && isRecord(before) && isRecord(value);
    if (value !== undefined) merged[name] = merges ? laidOver(before, value) : value;
  }
  return merged;
}

let last: Promise<unknown> = Promise.resolve();

/** One change at a time, each upon the result of the one before. */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const mine = last.then(work, work);
  last = mine.catch(() => {});
  return mine;
}

async function read(): Promise<AppStorageRecord | null> {
  const text = await keyValue.getItem(APPSTORAGE);
  if (text === null) return null;
  try {
    const record: unknown = JSON.parse(text);
    if (!isRecord(record)) return null;
    // Older versions called what was entered otherwise.
    const { unsentProfile, ...fields } = record;
    return { ...(unsentProfile ? { entered: unsentProfile } : undefined), ...fields };
  } catch {
    // Unreadable text is no record: the app goes on and the next write makes a new one.
    return null;
  }
}

const write = (record: AppStorageRecord) => keyValue.setItem(APPSTORAGE, JSON.stringify(record));

export const AppStorage = {
  /** Records the signed-in account. Settings kept for another account are dropped. */
  setID: (id: string): Promise<void> =>
    inTurn(async () => {
      const stored = await read();
      if (stored?.id === id) return;
      await write(stored ? { id, inChina: stored.inChina } : { id });
    }),

  setStorage: (fields: Partial<AppStorageRecord>): Promise<void> =>
    inTurn(async () => {
      const stored = await read();
      const next = laidOver({ ...stored }, fields);
      const isNew = JSON.stringify(next) !== JSON.stringify(stored);
      // What a full phone refused is tried again when it takes something.
      if (isNew || keyValue.isFull()) await write(next);
    }),

  /** Answers null before the first write. */
  getStorage: (): Promise<AppStorageRecord | null> => inTurn(read),
};
