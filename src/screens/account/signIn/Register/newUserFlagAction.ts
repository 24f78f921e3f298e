import { AppActions } from '@/app/store/actions/AppActions';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Notes whether whoever is about to enter signs up, or has an account. */
export const newUserFlagAction =
  (isNew: boolean): StoreOperation<Promise<void>> =>
  async (dispatch) => {
    dispatch(AppActions.isNewUser(isNew));
  };
