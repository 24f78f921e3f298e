import { useEffect, useState } from 'react';
import type { Subscription } from '@/app/calls/ProtocolEvent';
import { HALVO } from '@/app/config/productIds';
import { credentials } from '@/app/store/credentials';
import { AccountMigrationEvent } from './AccountMigrationProtocol';
import { AccountMigrationView } from './AccountMigrationView';
import { accountMigrationGetMigrationInfo, accountMigrationSetHadMigrated } from './migrationInfo';
import { isQueued } from './migrationRequests';
import { ask, giveCode, later, ongoing, question } from './migrationSteps';
import { olderApp, type OlderApp } from './olderApps';

let heard: Subscription | undefined;

/** Says when the older app has begun to move the data; one listener is enough for every prompt. */
function listen(app: OlderApp): void {
  heard?.remove();
  heard = AccountMigrationEvent.addListener(() => ongoing(app));
}

/**
 * The older app whose data may be offered to move: after a sign-in with Facebook, with one of its watches, unless the
 * data is on its way already or the person wanted to do it later.
 */
async function offered(ignoresRefusal: boolean): Promise<OlderApp | undefined> {
  const { session } = credentials;
  const { isFacebook, isHadMigrated, isUserRejected } = await accountMigrationGetMigrationInfo();
  const app = olderApp();
  if (!app || !isFacebook || isHadMigrated || (isUserRejected && !ignoresRefusal)) return undefined;
  const queued = await isQueued();
  if (queued === undefined || session !== credentials.session) return undefined;
  await accountMigrationSetHadMigrated(queued);
  if (queued) return undefined;
  listen(app);
  return app;
}

/** Asks whether to move the data of the person's older app, when there may be some. */
export async function accountMigrationCheckIsShowAlertView(force = false): Promise<void> {
  const app = await offered(force);
  if (app) ask(app);
}

/** Whether a help page has the move to offer; that it was put off doesn't count there. */
export const accountMigrationIsShowOnHelperPage = async (): Promise<boolean> =>
  (await offered(true)) !== undefined;

/** The question as part of a page, shown only when it applies. */
export function AccountMigrationComponent({ deviceType }: { deviceType: string }) {
  const [app, setApp] = useState<OlderApp>();
  useEffect(() => {
    let isShown = true;
    const keep = (found: OlderApp | undefined) => isShown && setApp(found);
    if (deviceType === HALVO) offered(false).then(keep, () => {});
    return () => {
      isShown = false;
    };
  }, [deviceType]);
  if (!app || deviceType !== HALVO) return null;
  const then = (next: () => Promise<void>) => () => {
    setApp(undefined);
    next().catch(() => {});
  };
  return (
    <AccountMigrationView
      {...question()}
      onConfirm={then(() => giveCode(app))}
      onCancel={then(later)}
    />
  );
}
