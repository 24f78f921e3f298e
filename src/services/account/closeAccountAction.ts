import { request } from '@/app/net/request';
import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { whileLoading } from '@/app/store/whileLoading';
import { i18n } from '@/i18n/i18n';
import { hasNetwork } from '@/platform/network';
import { deleteAccount } from './client/accountRequests';
import { deleteAccountAction } from './signOut';

/** The service may have done its part: a gateway, the network or the phone has given up on its answer. */
const unanswered = [502, 504, 512, 514];

/** Answers whether the account is gone. */
const close = (): StoreOperation<Promise<boolean | undefined>> =>
  inSession(async (dispatch, getState) => {
    if (!(await hasNetwork())) return false;
    // Whose session is renewed has an account: what was noted before counts no more, and what is noted now has to stay.
    if (request.refreshIsNeeded()) await request.refreshToken();
    const { account_id, mayBeDeleted = false } = getState().account;
    // The app may end before the answer comes.
    dispatch(AppActions.account({ mayBeDeleted: true }));
    const { code } = await deleteAccount(account_id);
    const isUnknown = code === 404 && !!account_id;
    // The session of an account that is gone is refused, as others are that have ended.
    const isRefused = code === 401 && mayBeDeleted;
    const isGone = code === 204 || isUnknown || isRefused;
    if (isGone) await dispatch(deleteAccountAction());
    else if (!unanswered.includes(code)) dispatch(AppActions.account({ mayBeDeleted }));
    return isGone;
  });

/** Has the service delete the account, then the phone what it holds of it. Answers a text when that failed. */
export const closeAccountAction =
  (): StoreOperation<Promise<string | undefined>> => async (dispatch) =>
    (await whileLoading(() => dispatch(close()))) ? undefined : i18n.t('delete_account_failed');
