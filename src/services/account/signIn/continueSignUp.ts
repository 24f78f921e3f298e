import { EARBUDS } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { registerOryneProfileAction } from '../profile/registerOryneProfileAction';
import { keepProfile } from '../profile/unsentProfile';
import { moveIn } from './moveIn';

/**
 * Takes over the profile that was entered before there was an account, and opens what is left of the sign-up. No way
 * leads back: the pages before could only make the account a second time.
 */
export const continueSignUp = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    await dispatch(moveIn(true));
    const { cache, local } = getState();
    const { firstName, lastName } = cache.profile;
    dispatch(AppActions.localProfile({ firstName, lastName }));
    dispatch(AppActions.localUnit(cache.unit));
    dispatch(AppActions.lastSyncProfileTime(Date.now()));
    if (local.deviceCategory === EARBUDS) {
      dispatch(registerOryneProfileAction()).catch(() => {});
      dispatch(resetAction('SelectEarPhone'));
    } else {
      // The goals come first, and the app may be ended before they are set.
      keepProfile(cache.profile).catch(() => {});
      dispatch(resetAction('SelectGoals'));
    }
  });
