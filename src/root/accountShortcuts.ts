import { navigateAction } from '@/app/navigation/navigationActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { i18n } from '@/i18n/i18n';
import { closeAccountAction } from '@/services/account/closeAccountAction';
import { accountMigrationCheckIsShowAlertView } from '@/services/account/migration/accountMigration';
import { changePassword } from '@/services/account/profile/changePassword';
import { unauthorizedAction } from '@/services/account/signOut';
import { askText } from '@/ui/alerts/askText';

const askForPassword: StoreOperation<Promise<void>> = async (dispatch) => {
  const { cancel, ok } = i18n.t('emailValidation');
  const field = { secureTextEntry: true, autoCapitalize: 'none' } as const;
  const question = { title: 'New password', message: '6 to 16 characters', cancel, ok, field };
  const password = await askText(question);
  if (password)
    await dispatch(
      changePassword(password, () => dispatch(navigateAction('ChangePasswordSuccess'))),
    );
};

const askToDelete: StoreOperation = (dispatch) =>
  dispatch(
    navigateAction('commonAlertPage', {
      params: {
        alertTitle: i18n.t('alert_notice'),
        alertImage: 'warning',
        leftIcon: 'confirm',
        rightIcon: 'close',
        onDelete: () => dispatch(closeAccountAction()),
      },
    }),
  );

/** What can be done with an account, by its name on the developer page. */
export const accountShortcuts: Record<string, StoreOperation<unknown>> = {
  'Sign out': unauthorizedAction(),
  'Change the password': askForPassword,
  'Delete the account': askToDelete,
  "Move an older app's data": () => accountMigrationCheckIsShowAlertView(true),
  'Look for Bluetooth': navigateAction('EnableBle'),
};
