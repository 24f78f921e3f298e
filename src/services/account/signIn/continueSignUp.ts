import { EARBUDS } from '@/app/config/categories';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { madeGood } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { enterMeasures } from '../profile/enterMeasures';
import { handOverProfile } from '../profile/handOverProfile';
import { measuresIn } from '../profile/measures';
import { cacheProfileAction } from '../profile/profileActions';

/** What the service knows already is offered, and not written over. */
const offerKnown = (): StoreOperation => (dispatch, getState) => {
  const { unit, profile } = getState().local;
  const { height, weight } = measuresIn(unit, profile);
  if (height || weight)
    dispatch(enterMeasures(unit, { ...(height && { height }), ...(weight && { weight }) }));
  const { gender, country } = profile;
  dispatch(AppActions.cacheProfile({ ...(gender && { gender }), ...(country && { country }) }));
};

/**
 * Opens what is left of the sign-up of an account that exists: its profile, or what follows on that. No way leads back:
 * the pages before could only make the account a second time.
 */
export const continueSignUp = (): StoreOperation => (dispatch, getState) => {
  const { account, local } = getState();
  const { entered = {}, picture = null } = account;
  const { firstName, lastName, dateOfBirth, heightUnit } = entered;
  const isForEarbuds = local.deviceCategory === EARBUDS;
  dispatch(madeGood('firstPage'));
  dispatch(offerKnown());
  dispatch(cacheProfileAction(entered));
  dispatch(AppActions.cacheAvatar(picture));
  if (heightUnit) dispatch(AppActions.cacheUnit(heightUnit));

  // What was entered before the account is whole. Otherwise the product in the state may be the last person's.
  if (!dateOfBirth) {
    dispatch(AppActions.cacheProfile({ isThirdParty: true }));
    const params = { signUpCategory: firstName && 'apple' };
    dispatch(resetAction('DeviceCategorySelection', undefined, params));
    return;
  }
  dispatch(AppActions.localUnit(getState().cache.unit));
  dispatch(AppActions.lastSyncProfileTime(Date.now()));
  if (isForEarbuds) dispatch(handOverProfile({ firstName, lastName }));
  else dispatch(AppActions.localProfile({ firstName, lastName }));
  dispatch(resetAction(isForEarbuds ? 'SelectEarPhone' : 'SelectGoals'));
};
