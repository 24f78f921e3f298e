import { WATCH } from '@/app/config/categories';
import { AppDatabase } from '@/app/db/AppDatabase';
import { resetAction } from '@/app/navigation/navigationActions';
import { request } from '@/app/net/request';
import { within } from '@/app/net/within';
import { smartWatchPermissions } from '@/app/permissions/permissions';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import { madeGood, nowLacks } from '@/app/store/lacks';
import type { StoreOperation } from '@/app/store/types/RootState';
import { reachForLast } from '../pairing/reachForLast';
import { homes, takeKeptCategory } from '../pairing/selectCategory';
import { takeUploadedPicture } from './profile/updateLocalProfiles';
import { receivePushMessages } from './pushMessaging';
import { enterAccount } from './signIn/enterAccount';
import { signOut } from './signOut';

const API_VERSION = 'apiVersion';

/** How long the launch picture waits for a slow service. */
const RENEWAL_MS = 3000;

const openHome = (): StoreOperation<Promise<void>> =>
  inSession(async (dispatch) => {
    const category = await dispatch(takeKeptCategory());
    if (category === WATCH) await smartWatchPermissions();
    if (category) dispatch(resetAction(homes[category]));
  });

const completeLater = (): StoreOperation<Promise<void>> => async (dispatch) =>
  dispatch((await import('./completeAccount')).completeAccount());

/** Goes on with the session that the phone holds. A renewal that the service refuses ends it, and this with it. */
const resume = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    dispatch(AppActions.account({ status: 'authorized' }));
    if (request.refreshIsNeeded()) await within(RENEWAL_MS, request.refreshToken(), undefined);
    const { account_id, lacks } = getState().account;
    if (!account_id || lacks.includes('signUp')) {
      // The app was ended in the middle of the sign-in or sign-up, which finds the first screen too.
      if (!getState().local.deviceCategory) await dispatch(takeKeptCategory());
      dispatch(nowLacks('firstPage'));
      await dispatch(enterAccount());
      if (getState().account.lacks.includes('firstPage'))
        dispatch(resetAction('Login', undefined, { logout: true }));
    } else {
      await dispatch(reachForLast(true)).catch(() => {});
      await dispatch(openHome());
      dispatch(madeGood('firstPage'));
      // What was paired on a full disk may be known to the service alone.
      const { deviceCategory, deviceStorage } = getState().local;
      const hasNoWatch = deviceCategory === WATCH && deviceStorage.length === 0;
      if (hasNoWatch || AppDatabase.state.kind === 'full')
        dispatch(nowLacks('products', 'devices'));
      dispatch(completeLater()).catch(() => {});
      dispatch(receivePushMessages()).catch(() => {});
    }
    dispatch(takeUploadedPicture()).catch(() => {});
    return true;
  });

/** Finds the first screen: the home of the products in use, or without a session the way to one. */
export const authAction =
  (): StoreOperation<Promise<boolean | undefined>> => async (dispatch, getState) => {
    // Whoever has completed a sign-in has started before, also when the note of it can't be read.
    if (
      !(await AppConfig.getValue(API_VERSION, '')) &&
      getState().account.lacks.includes('settings')
    ) {
      // What an earlier installation left in the keychain is nobody's session.
      dispatch(signOut());
      await AppConfig.saveValue(API_VERSION, 'v2');
      return undefined;
    }
    const { account_id } = getState().account;
    // Of the state and the session, a full phone or a backup may have kept one from before the last sign-in.
    if (account_id && !credentials.belongTo(account_id)) credentials.clearSession();
    if (credentials.get('accessToken')) return dispatch(resume());
    dispatch(AppActions.account({ status: 'Unauthorized' }));
    // With an account but no token the keychain is closed, and may be open at the next start: nothing is cleared.
    if (account_id) dispatch(resetAction('Login', undefined, { logout: true }));
    else dispatch(resetAction('Register'));
    return undefined;
  };
