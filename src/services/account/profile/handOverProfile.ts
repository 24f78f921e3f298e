import { AppActions } from '@/app/store/actions/AppActions';
import { madeGood, nowLacks } from '@/app/store/lacks';
import type { SignUpProfile } from '@/app/store/types/cache';
import type { StoreOperation } from '@/app/store/types/RootState';

/**
 * What a sign-up entered of the person. Time zone and language are the phone's, and are sent by themselves whenever a
 * home page comes to the front.
 */
export function ofPerson(entered: Partial<SignUpProfile>): Partial<SignUpProfile> {
  const { isThirdParty, isHandedOver, tz, locale, ...profile } = entered;
  return profile;
}

/** Makes what was entered this phone's, and the service's as soon as it takes it. The person has done their part. */
export const handOverProfile =
  (entered: Partial<SignUpProfile>): StoreOperation =>
  (dispatch, getState) => {
    const { account, cache } = getState();
    // Whoever went back and hands over again may have a picture on its way still.
    const picture = cache.avatar ?? account.picture;
    dispatch(AppActions.account({ entered: { ...entered, isHandedOver: true }, picture }));
    dispatch(AppActions.localProfile(ofPerson(entered)));
    dispatch(AppActions.localUnit(cache.unit));
    dispatch(AppActions.cacheAvatar(null));
    dispatch(madeGood('signUp'));
    dispatch(nowLacks('profile', 'picture'));
  };
