import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { deleteAccount } from './client/accountRequests';
import { deleteAccountAction } from './signOut';

/** Has the service delete the account, then the phone what it holds of it. Answers a text when the service refuses. */
export const closeAccountAction = (): StoreOperation<Promise<string | undefined>> =>
  inSession(async (dispatch, getState) => {
    const { code } = await deleteAccount(getState().account.account_id);
    if (code !== 204) return i18n.t('delete_account_failed');
    await dispatch(deleteAccountAction());
    return undefined;
  });
