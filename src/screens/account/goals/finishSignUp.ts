import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { registerProfileAction } from '@/services/account/profile/registerProfileAction';

/** Sends the profile, with the screen covered, and goes on to the device. */
export const finishSignUp = (): StoreOperation<Promise<void>> => async (dispatch) => {
  dispatch(AppActions.loading(1));
  try {
    await dispatch(registerProfileAction());
  } finally {
    dispatch(AppActions.loading(-1));
  }
};
