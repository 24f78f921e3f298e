import { createTransform, type PersistConfig, type PersistedState } from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';
import { needs } from '@/app/needs';
import { fieldsOf } from '@/app/net/fieldsOf';
import { keyValue } from '@/platform/storage/keyValue';
import { AppStorage } from './AppStorage';
import { credentials } from './credentials';
import { takeOver } from './olderVersion';
import { withKeys, withoutKeys } from './scaleKeys';
import { accountStart } from './slices/account';
import { cacheStart } from './slices/cache';
import { localStart } from './slices/localStart';
import { tarvelStart } from './slices/tarvel';
import type { CacheState } from './types/cache';
import type { IotState } from './types/iot';
import type { LocalState } from './types/local';
import type { RootState } from './types/RootState';

/** A slice that can't be read takes its start values; the others come back. */
function readOrStart(text: unknown): object {
  try {
    return fieldsOf(JSON.parse(String(text)));
  } catch {
    return {};
  }
}

/** The session that began without the scale's keys, as they couldn't be read: that its slice lacks them means nothing. */
let lacksKeys: number | undefined;

const scaleKeysApart = createTransform<IotState, IotState>(
  (iot) => {
    const { bare, keys } = withoutKeys(iot);
    const stored = credentials.read('scaleKeys');
    const isLacking = lacksKeys === credentials.session;
    const given = readOrStart(JSON.stringify(keys));
    const text = JSON.stringify(isLacking ? { ...readOrStart(stored), ...given } : given);
    const kept = text === '{}' ? '' : text;
    if (kept !== stored && (kept || !isLacking)) credentials.set('scaleKeys', kept);
    return bare;
  },
  (iot) => {
    const tarvel = { ...tarvelStart(), ...iot.tarvel };
    const stored = credentials.read('scaleKeys');
    lacksKeys = stored === undefined ? credentials.session : undefined;
    return withKeys({ ...iot, tarvel }, readOrStart(stored));
  },
  { whitelist: ['iot'] },
);

/**
 * A field that holds nothing where the screens read a list or a record takes its start value, and so does a goal that an
 * older version didn't have. So does how the app stood when it ended: it begins in front.
 */
const soundLocalFields = createTransform<LocalState, Partial<LocalState>>(
  (local) => local,
  (local) => {
    const start = fieldsOf(localStart());
    const goals = { ...localStart().goals, ...local.goals };
    const sound = Object.entries(local).filter(([name, value]) =>
      Array.isArray(start[name]) ? Array.isArray(value) : value !== null && name !== 'appState',
    );
    return { ...Object.fromEntries(sound), goals } as unknown as LocalState;
  },
  { whitelist: ['local'] },
);

type Restored = PersistedState &
  Partial<Omit<RootState, 'cache'>> & { cache?: Partial<CacheState> };

/** An unreadable record on the phone gets back whose settings it holds, and the watch that it led to. */
async function mendRecord({ account, local }: Restored): Promise<void> {
  if (!account?.account_id || (await AppStorage.getStorage())?.id !== undefined) return;
  await AppStorage.setID(account.account_id);
  const device = local?.deviceStorage?.[0];
  if (device) await AppStorage.setStorage({ device, deviceType: device.type });
}

/** Lays today's totals into the state that is being restored, so that the first screen has them at once. */
async function migrate(restored: PersistedState): Promise<PersistedState> {
  if (!restored) return restored;
  const state: Restored = { ...(await takeOver<Restored>(restored)) };
  // Profile, devices and settings were lost: the start fetches them as a sign-in does.
  if (state.account && !state.local?.profile)
    state.account = { ...state.account, lacks: accountStart().lacks };
  const lost = !state.account?.account_id && credentials.get('accountId');
  if (lost)
    state.account = { ...accountStart(), ...state.account, account_id: lost, status: 'authorized' };
  try {
    await mendRecord(state);
    const id = state.account?.account_id;
    const totals = id ? await needs.todaysTotals(id) : {};
    state.cache = { activity: { ...cacheStart().activity, ...totals } };
  } catch {
    // What could be restored is; the totals come with the next refresh.
  }
  return state;
}

export const persistence: PersistConfig<RootState> & { deserialize: typeof readOrStart } = {
  key: 'root',
  storage: keyValue,
  blacklist: ['cache', 'control'],
  // The first screen waits as long as the restore takes.
  timeout: 0,
  deserialize: readOrStart,
  migrate,
  stateReconciler: autoMergeLevel2,
  transforms: [scaleKeysApart, soundLocalFields],
};
