import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { PickedPicture } from '@/app/store/types/cache';
import type { StoreOperation } from '@/app/store/types/RootState';
import { uploadPicture } from './uploadPicture';

/** Makes a picture that of the person. */
export const createNewAvatar = (picture: PickedPicture): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const avatar = await uploadPicture(getState().account.account_id, picture);
    if (!avatar) return;
    dispatch(AppActions.localProfile({ avatar }));
    // One of a sign-up that still waits would take its place.
    dispatch(AppActions.account({ picture: null }));
  });
