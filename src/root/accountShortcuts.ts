import { navigateAction } from '@/app/navigation/navigationActions';
import type { StoreOperation } from '@/app/store/types/RootState';
import { accountMigrationCheckIsShowAlertView } from '@/services/account/migration/accountMigration';

/** What can be done with an account, by its name on the developer page. */
export const accountShortcuts: Record<string, StoreOperation<unknown>> = {
  "Move an older app's data": () => accountMigrationCheckIsShowAlertView(true),
  'Look for Bluetooth': navigateAction('EnableBle'),
};
