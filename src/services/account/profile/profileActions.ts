import { AppActions } from '@/app/store/actions/AppActions';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { LocalProfile } from '@/app/store/types/local';
import type { StoreOperation } from '@/app/store/types/RootState';

/** Adds to the profile that a sign-up is entering, and keeps it where there is an account for it already. */
export const cacheProfileAction =
  (fields: Partial<SignUpProfile>): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.cacheProfile({ ...fields }));
    const { lacks, entered } = getState().account;
    if (lacks.includes('signUp'))
      dispatch(AppActions.account({ entered: { ...entered, ...fields } }));
  };

/** Changes the signed-in person's profile on this phone, and what the service is still to get of a sign-up. */
export const localProfileAction =
  (fields: Partial<LocalProfile>): StoreOperation =>
  (dispatch, getState) => {
    dispatch(AppActions.localProfile({ ...fields }));
    const { entered } = getState().account;
    if (entered)
      dispatch(
        AppActions.account({ entered: { ...entered, ...fields } as Partial<SignUpProfile> }),
      );
  };
