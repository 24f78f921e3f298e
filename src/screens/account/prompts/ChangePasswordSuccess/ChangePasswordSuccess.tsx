import { useEffect } from 'react';
import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { unauthorizedAction } from '@/services/account/signOut';
import { useAlert } from '@/ui';
import { alertState } from '@/ui/alerts/alertState';

/** Says that the password was changed. The next thing to do is to sign in with it. */
export function ChangePasswordSuccess() {
  const { alert } = useAlert();
  useEffect(() => {
    alert({ labels: i18n.t('resetPasswordSuccess'), confirm: true, saysWhySignedOut: true });
    // The back key closes the card too, and would leave an empty page and a session with the old password.
    return alertState.watch(() => {
      if (!alertState.shown()) void AppConstants.control.dispatch(unauthorizedAction());
    });
  }, [alert]);
  return null;
}
