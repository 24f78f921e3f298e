import { AppActions } from '@/app/store/actions/AppActions';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Adds to the profile that a sign-up is entering. */
export const cacheProfileAction =
  (fields: Partial<SignUpProfile>): StoreOperation =>
  (dispatch) => {
    dispatch(AppActions.cacheProfile({ ...fields }));
  };

/** Changes the signed-in person's profile on this phone only. */
export const localProfileAction =
  (fields: Partial<LocalProfile>): StoreOperation =>
  (dispatch) => {
    dispatch(AppActions.localProfile({ ...fields }));
  };
