import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { getDeviceTypeList } from '@/device/pairing/getDeviceTypeList';
import { updateLocalProfiles } from '../profile/updateLocalProfiles';
import { receivePushMessages } from '../pushMessaging';
import { fetchAccountDataAction, fetchAccountIdentityAction } from './accountIdentity';
import { postSignInInitAction } from './postSignInInitAction';

/** Brings the account of a session that has just begun onto the phone, with the screen covered. */
export const moveIn = (isSignUp: boolean): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    dispatch(AppActions.loading(1));
    try {
      await dispatch(fetchAccountIdentityAction());
      const reads = [dispatch(fetchAccountDataAction())];
      if (!isSignUp)
        reads.push(dispatch(updateLocalProfiles()), dispatch(inSession(getDeviceTypeList())));
      // What can't be read or kept now, as on a full disk, keeps nobody from the first screen.
      await Promise.allSettled(reads);
      await dispatch(postSignInInitAction(isSignUp));
    } finally {
      dispatch(AppActions.loading(-1));
    }
    dispatch(receivePushMessages()).catch(() => {});
  });
