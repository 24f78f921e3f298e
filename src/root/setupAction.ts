import { logWhatIsOff } from '@/app/calls/missingModules';
import { AppConstants } from '@/app/config/AppConstants';
import { AppDatabase } from '@/app/db/AppDatabase';
import { afterFirstPage } from '@/app/navigation/laterScreen';
import { request } from '@/app/net/request';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { hostOS } from '@/platform/host';
import { splash } from '@/platform/lifecycle/splash';
import { authAction } from '@/services/account/authAction';
import { unauthorizedAction } from '@/services/account/signOut';
import { dropLeftPairing } from '@/services/pairing/dropLeftPairing';
import { tellOfStoredData } from './tellOfStoredData';

/** Hands the store to those who are no screen, then finds the first page. */
export const setupAction = (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
  Object.assign(AppConstants.control, { dispatch, getState });
  request.register({ dispatch, getState, unauthorizedAction });
  ble.register({ dispatch, getState });
  logWhatIsOff();
  await dispatch(dropLeftPairing()).catch(() => {});
  await dispatch(authAction()).catch(() => {});
  if (hostOS() === 'ios') splash.hide();
  void afterFirstPage().then(() => tellOfStoredData(AppDatabase.state));
};
