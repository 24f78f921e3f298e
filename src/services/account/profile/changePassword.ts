import { credentials } from '@/app/store/credentials';
import { inSession } from '@/app/store/inSession';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { Toast } from '@/ui/overlays/Toast';
import { changeAccountPassword } from '../client/accountRequests';

/** Changes the password. Whoever asked signs the person out then, and the next sign-in keeps the new one. */
export const changePassword = (
  newPassword: string,
  onSuccess: () => void,
): StoreOperation<Promise<void>> =>
  inSession(async (_, getState) => {
    const { session } = credentials;
    const oldPassword = credentials.get('password');
    const body = { oldPassword, newPassword };
    const { code } = await changeAccountPassword(getState().account.account_id, body);
    if (session !== credentials.session) return;
    if (code === 204) onSuccess();
    else Toast.show(i18n.t('resetPasswordFailed'));
  });
