import { authAction } from '@/services/account/authAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { ble } from '@/device/ble';
import { hostOS } from '@/platform/host';
import { splash } from '@/platform/splash';
import { AppConstants } from './config/AppConstants';
import { request } from './net/request';
import type { StoreOperation } from './store/types/RootState';

/** Hands the store to those who are no screen, then finds the first page. */
export const setupAction = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  Object.assign(AppConstants.control, { dispatch, getState });
  request.register({ dispatch, getState, unauthorizedAction });
  ble.register({ dispatch, getState });
  await dispatch(authAction()).catch(() => {});
  if (hostOS() === 'ios') splash.hide();
};
