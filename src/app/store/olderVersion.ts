import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { AppStorage } from './AppStorage';
import { keptScale } from './scaleKeys';
import { tarvelStart } from './slices/tarvel';
import type { AccountState } from './types/account';
import type { RootState } from './types/RootState';

const KEY = 'OLDER_APP';

type Stored = Partial<Pick<RootState, 'account' | 'iot'>>;

/**
 * Takes over what a version left that knew of an account only whether its settings were back. Where they were, nothing is
 * read back: those of the last sign-out would take the place of today's.
 */
export async function takeOver<State extends Stored>(state: State): Promise<State> {
  const { settingsRestored, ...account } = { ...state.account } as AccountState & {
    settingsRestored?: boolean;
  };
  if (settingsRestored === undefined) return state;
  const record = await AppStorage.getStorage().catch(() => null);
  const { account_id } = account;
  const appId = account_id || record?.id;
  if (appId) GlobalStatusCacheORM.GSCUpdate({ appId, key: KEY });
  if (account_id) {
    if (!settingsRestored) return { ...state, account };
    const entered = (record?.id === account_id && record.entered) || undefined;
    return { ...state, account: { ...account, lacks: entered ? ['profile'] : [], entered } };
  }
  const { iot } = state;
  if (!iot || !appId) return { ...state, account };
  // It lay open to whoever signed in next.
  const valueStr = JSON.stringify(keptScale(iot));
  GlobalStatusCacheORM.GSCUpdate({ appId, key: 'SCALE_IN_HAND', valueStr });
  const { deviceInfo, googleFitStatus } = tarvelStart();
  return {
    ...state,
    account,
    iot: { ...iot, tarvel: { ...iot.tarvel, deviceInfo, googleFitStatus } },
  };
}

/** Who used such a version here last, and until when: it noted neither who had linked what nor which watch had told what. */
export function earlierUser(): { account: string; until: number } | undefined {
  const noted = GlobalStatusCacheORM.GSCFindMore(null, [KEY]).first;
  return noted && { account: noted.appId, until: noted.dateMS };
}
