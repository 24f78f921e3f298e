import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { changeFirstName, changeLastName } from '../client/profileRequests';
import { forgetKeptProfile, keepProfile } from './unsentProfile';
import { uploadPicture } from './uploadPicture';

/** Sends what a sign-up for earbuds entered, and makes it this phone's. */
export const registerOryneProfileAction = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch, getState) => {
    const { cache, account } = getState();
    const { account_id: id } = account;
    const { firstName, lastName } = cache.profile;
    keepProfile({ firstName, lastName }).catch(() => {});
    const answers = [];
    if (firstName) answers.push(await changeFirstName(id, { firstname: firstName }));
    if (lastName) answers.push(await changeLastName(id, { lastname: lastName }));
    const avatar = await uploadPicture(id, cache.avatar);

    dispatch(AppActions.localProfile({ firstName, lastName, avatar }));
    dispatch(AppActions.cacheAvatar(null));
    if (answers.every(({ code }) => code === 204)) forgetKeptProfile().catch(() => {});
  });
