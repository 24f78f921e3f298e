import { useEffect, useState } from 'react';
import { HALVO } from '@/app/config/productIds';
import { credentials } from '@/app/store/credentials';
import { AccountMigrationView } from './AccountMigrationView';
import { accountMigrationGetMigrationInfo, accountMigrationSetHadMigrated } from './migrationInfo';
import { isQueued } from './migrationRequests';
import {
  accountMigrationAddListener,
  accountMigrationGetMigrationCode,
  accountMigrationUserCancel,
  ask,
  question,
} from './migrationSteps';
import { olderApp } from './olderApps';

/**
 * Whether an older app's data may be offered to move: after a sign-in with Facebook, with one of its watches, unless
 * the data is on its way already or the person wanted to do it later.
 */
async function accountMigrationCanShow(ignoresRefusal = false): Promise<boolean> {
  const { session } = credentials;
  const { isFacebook, isHadMigrated, isUserRejected } = await accountMigrationGetMigrationInfo();
  if (!olderApp() || !isFacebook || isHadMigrated) return false;
  if (isUserRejected && !ignoresRefusal) return false;
  const queued = await isQueued();
  if (queued === undefined || session !== credentials.session) return false;
  await accountMigrationSetHadMigrated(queued);
  if (!queued) accountMigrationAddListener();
  return !queued;
}

/** Asks whether to move the data of the person's older app, when there may be some. */
export async function accountMigrationCheckIsShowAlertView(force = false): Promise<void> {
  if (await accountMigrationCanShow(force)) ask();
}

// Agreed names without a caller here, all that follows.

/** Whether a help page has the move to offer; that it was put off doesn't count there. */
export const accountMigrationIsShowOnHelperPage = (): Promise<boolean> =>
  accountMigrationCanShow(true);

/** The question as part of a page, shown only when it applies. */
export function AccountMigrationComponent({ deviceType }: { deviceType: string }) {
  const [applies, setApplies] = useState(false);
  useEffect(() => {
    let isShown = true;
    const keep = (answer: boolean) => isShown && setApplies(answer);
    if (deviceType === HALVO) accountMigrationCanShow().then(keep, () => {});
    return () => {
      isShown = false;
    };
  }, [deviceType]);
  if (!applies || deviceType !== HALVO) return null;
  const then = (next: () => Promise<void>) => () => {
    setApplies(false);
    next().catch(() => {});
  };
  return (
    <AccountMigrationView
      {...question()}
      onConfirm={then(accountMigrationGetMigrationCode)}
      onCancel={then(accountMigrationUserCancel)}
    />
  );
}
