import { forgetCache } from '@/app/calls/cache';
import { AppDatabase } from '@/app/db/AppDatabase';
import { resetAction } from '@/app/navigation/navigationActions';
import { AppActions } from '@/app/store/actions/AppActions';
import { AppConfig } from '@/app/store/AppConfig';
import { AppStorage } from '@/app/store/AppStorage';
import { credentials } from '@/app/store/credentials';
import type { StoreOperation } from '@/app/store/types/RootState';
import { ble } from '@/device/ble';
import { needs } from '@/device/needs';
import { forgetWearer, lastWearers } from '@/device/wearer';
import { keyValue } from '@/platform/storage/keyValue';
import { endLinksOf } from '@/sync/healthPlatforms/links';
import { HealthProData } from '@/sync/today/HealthProData';
import { homeTotalsKey } from '@/sync/today/HomeActData';
import { accountMigrationRemoveMigrationInfo } from './migration/migrationInfo';

function leaveEverything(): void {
  ble.signOut().catch(() => {});
  accountMigrationRemoveMigrationInfo().catch(() => {});
  HealthProData.clear();
}

/** Ends whatever session there is and asks for the next. Nothing waits in between, so no other work gets in. */
export const signOut = (): StoreOperation => (dispatch, getState) => {
  const { deviceCategory } = getState().local;
  leaveEverything();
  dispatch(AppActions.logout());
  if (deviceCategory) dispatch(resetAction('Login', undefined, { logout: true }));
  else dispatch(resetAction('Register'));
};

/** Signs out whoever is signed in. Several refusals may end one session: the first does, the others find nobody. */
export const unauthorizedAction =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    if (getState().account.status === 'authorized') dispatch(signOut());
  };

/** Leaves nothing of an account that the service has deleted. */
export const deleteAccountAction =
  (): StoreOperation<Promise<void>> => async (dispatch, getState) => {
    const { account, local } = getState();
    const id = account.account_id;
    // What another account has put on a watch since is theirs.
    const listed = local.deviceStorage.map(({ name }) => [name, id] as const);
    const wearers = [...new Map([...listed, ...lastWearers()])];
    const watches = wearers.flatMap(([name, wearer]) => (wearer === id ? [name] : []));
    dispatch(resetAction('Register'));
    leaveEverything();
    dispatch(AppActions.deleteAccount());
    forgetWearer(watches);
    // Its weigh-ins stay in Apple Health, whose next user is asked.
    if (credentials.get('appleHealth').startsWith(`${id} `)) credentials.set('appleHealth', 'yes');
    await Promise.allSettled([
      AppConfig.clearSelectedCategory(),
      AppStorage.setID(''),
      keyValue.removeItem(homeTotalsKey(id)),
      (async () => endLinksOf(id))(),
      (async () => AppDatabase.deleteAccount(id))(),
      ...watches.map((name) => {
        forgetCache(name);
        return needs.forgetFaces(name);
      }),
    ]);
  };
