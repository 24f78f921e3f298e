import { AppActions } from '@/app/store/actions/AppActions';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { deleteAccount } from './client/accountRequests';
import { deleteAccountAction } from './signOut';

/** Has the service delete the account, then the phone what it holds of it. Answers a text when the service refuses. */
export const closeAccountAction = (): StoreOperation<Promise<string | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { account_id, mayBeDeleted } = getState().account;
    const { code } = await deleteAccount(account_id);
    const isUnknown = code === 404 && !!account_id;
    // The session of an account that is gone is refused, as others are that have ended.
    const isGone = code === 204 || isUnknown || (code === 401 && mayBeDeleted);
    if (!isGone) {
      dispatch(AppActions.account({ mayBeDeleted: code >= 500 }));
      return i18n.t('delete_account_failed');
    }
    await dispatch(deleteAccountAction());
    return undefined;
  });
