import { authAction } from '@/services/account/authAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { ble } from '@/device/ble';
import { dropLeftPairing } from '@/services/pairing/dropLeftPairing';
import { hostOS } from '@/platform/host';
import { splash } from '@/platform/splash';
import { AppConstants } from './config/AppConstants';
import { AppDatabase } from './db/AppDatabase';
import { afterFirstPage } from './navigation/laterScreen';
import { request } from './net/request';
import type { StoreOperation } from './store/types/RootState';
import { tellOfStoredData } from './tellOfStoredData';

/** Hands the store to those who are no screen, then finds the first page. */
export const setupAction = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  Object.assign(AppConstants.control, { dispatch, getState });
  request.register({ dispatch, getState, unauthorizedAction });
  ble.register({ dispatch, getState });
  await dispatch(dropLeftPairing()).catch(() => {});
  await dispatch(authAction()).catch(() => {});
  if (hostOS() === 'ios') splash.hide();
  void afterFirstPage().then(() => tellOfStoredData(AppDatabase.state));
};
