import type { Middleware } from '@reduxjs/toolkit';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import type { Untold } from './types/account';
import type { RootState } from './types/RootState';

/** Nothing while it isn't known whose it is, or what they had left here. */
function untoldIn({ account, iot, local }: RootState): string | undefined {
  const { account_id, lacks, entered, picture, goals, pairings } = account;
  if (!account_id || lacks.includes('settings')) return undefined;
  const unit = lacks.includes('unit') ? local.unit : undefined;
  const scaleProfile = lacks.includes('scaleProfile') ? iot.tarvel.extraProfile : undefined;
  const untold: Untold = { entered, picture, unit, goals, pairings, scaleProfile };
  const some = Object.entries(untold).filter(([, value]) => Object.keys(value ?? {}).length > 0);
  return JSON.stringify(Object.fromEntries(some));
}

/** Writes it down for the account, which finds it again whoever signs in before. */
export function keepUntold(state: RootState, valueStr = untoldIn(state)): void {
  const { account_id: appId } = state.account;
  if (valueStr) GlobalStatusCacheORM.GSCUpdate({ appId, key: 'YET_TO_TELL', valueStr });
}

/**
 * Has what the service has yet to be told of someone outlive their session and the stored state, and each thing leave it
 * once it was told.
 */
export const followUntold: Middleware<object, RootState> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const before = getState();
    const result = next(action);
    const after = getState();
    if (before.account.account_id !== after.account.account_id) return result;
    const untold = untoldIn(after);
    if (untold !== (untoldIn(before) ?? '{}')) keepUntold(after, untold);
    return result;
  };

/** What this account left; nothing where it never had anything. */
export function untoldBy(appId: string): Untold | undefined {
  const stored = GlobalStatusCacheORM.GSCFindMore(appId, ['YET_TO_TELL']).first;
  return stored && (JSON.parse(stored.valueStr) as Untold);
}
