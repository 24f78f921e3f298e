import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { completeAccount } from '../completeAccount';
import { handOverProfile } from './handOverProfile';

/** Hands over what a sign-up for earbuds entered. */
export const registerOryneProfileAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { firstName, lastName } = getState().cache.profile;
    dispatch(handOverProfile({ firstName, lastName }));
    await dispatch(completeAccount());
  });
