import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { AppActions } from './actions/AppActions';
import { account, accountStart } from './slices/account';
import { cache, cacheStart } from './slices/cache';
import { control, controlStart } from './slices/control';
import { ofOneDevice } from './slices/currentDevice';
import { iot, iotStart } from './slices/iot';
import { local } from './slices/local';
import { localStart } from './slices/localStart';
import type { RootState } from './types/RootState';

const slices = combineReducers({ account, cache, control, local, iot });

const start = (): RootState => ({
  account: accountStart(),
  cache: cacheStart(),
  control: controlStart(),
  local: localStart(),
  iot: iotStart(),
});

/** The state after a sign-out: the phone's own choices stay, everything of the person goes. */
function signedOut({ control: busy, iot: products, local: settings }: RootState): RootState {
  const { account: nobody, cache: empty, ...fresh } = start();
  return {
    account: nobody,
    cache: empty,
    control: { ...fresh.control, reload: busy.reload },
    local: {
      ...fresh.local,
      env: settings.env,
      deviceTypeList: settings.deviceTypeList,
      deviceCategory: settings.deviceCategory,
      device: { isConnect: false },
    },
    iot: { ...fresh.iot, product: products.product },
  };
}

/** Only computes: what a sign-out writes and clears happens in `signOutEffects`. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && AppActions.logout.match(action)) return slices(signedOut(state), action);
  if (AppActions.deleteAccount.match(action)) return slices(start(), action);
  const next = slices(state, action);
  return state ? ofOneDevice(state, next) : next;
}
