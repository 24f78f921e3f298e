import type { Middleware } from '@reduxjs/toolkit';
import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { appEvents } from '@/app/events/appEvents';
import { keyValue } from '@/platform/storage/keyValue';
import { AppActions } from './actions/AppActions';
import { AppStorage } from './AppStorage';
import { credentials } from './credentials';
import { keptScale } from './scaleKeys';
import type { RootState } from './types/RootState';
import { keepUntold } from './untold';

/** Keeps the person's settings for their next sign-in. */
async function keepSettings(state: RootState): Promise<void> {
  const { account, local, iot } = state;
  const { goals, secondTimeZone, weatherConfig, equalizer } = local;
  const { account_id: appId } = account;
  // Again, as the disk may have been full before.
  keepUntold(state);
  const valueStr = JSON.stringify(keptScale(iot));
  GlobalStatusCacheORM.GSCUpdate({ appId, key: 'SCALE_IN_HAND', valueStr });
  // When the account came, there may have been no room to make the record its own.
  const isTheirs = AppStorage.setID(appId);
  const isKept = AppStorage.setStorage({
    goals: account.lacks.includes('goals') ? undefined : goals,
    secondTimeZone,
    weatherConfig,
    equalizer,
    ebrolt: iot.ebrolt,
  });
  await Promise.all([isTheirs, isKept]);
}

/** What leaving an account does outside the store. It reads the state as it was before the reset. */
export const signOutEffects: Middleware<object, RootState> =
  ({ getState }) =>
  (next) =>
  (action) => {
    const keeps = AppActions.logout.match(action);
    if (!keeps && !AppActions.deleteAccount.match(action)) return next(action);
    if (keeps) {
      const state = getState();
      // A session that ended before its settings were back would keep start values over the saved ones.
      if (!state.account.lacks.includes('settings')) keepSettings(state).catch(() => {});
      for (const slice of Object.keys(state))
        keyValue.removeItem(`persist:${slice}`).catch(() => {});
    }
    credentials.clearSession();
    const left = next(action);
    appEvents.emit('signedOut');
    return left;
  };
