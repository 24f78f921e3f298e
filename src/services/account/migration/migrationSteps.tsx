import type { Subscription } from '@/app/calls/ProtocolEvent';
import { credentials } from '@/app/store/credentials';
import { i18n } from '@/i18n/i18n';
import { openOutside } from '@/platform/links';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { AccountMigrationEvent } from './AccountMigrationProtocol';
import { AccountMigrationView, type MigrationStep } from './AccountMigrationView';
import { accountMigrationUserReject } from './migrationInfo';
import { migrationCode } from './migrationRequests';
import { olderApp, oldestVersion, type OlderApp } from './olderApps';

const nothing = async () => {};

/** The code that was shown last, with its app and the session that it was made for. */
let given: { app: OlderApp; code: string; session: number } | undefined;
let heard: Subscription | undefined;

/** Lays a step over the app. Either of its buttons takes it off. */
function show(step: MigrationStep, onConfirm = nothing, onCancel = nothing): void {
  const then = (next: () => Promise<void>) => () => {
    layer.hide();
    next().catch(() => {});
  };
  const layer = OverlayStack.show(
    <AccountMigrationView {...step} onConfirm={then(onConfirm)} onCancel={then(onCancel)} />,
  );
}

/** What the first step says, also where a page shows it in place. */
export const question = (): MigrationStep => ({
  title: i18n.t('DATA_MIGRATION_TITLE'),
  content: i18n.t('DATA_MIGTATION_REQUEST'),
  content1: i18n.t('DATA_MIGRATION_DESCRIPTION'),
  subItems: [
    i18n.t('DATA_MIGRATION_ACTIVITY_DATA'),
    i18n.t('DATA_MIGRATION_HEART_DATA'),
    i18n.t('DATA_MIGRATION_SLEEP_DATA'),
  ].map((item) => `-${item}`),
});

export const ask = (): void =>
  show(question(), accountMigrationGetMigrationCode, accountMigrationUserCancel);

/** How to move the data another time. */
export const accountMigrationUserCancel = async (): Promise<void> =>
  show(
    {
      content: i18n.t('DATA_MIGRATION_REQUEST_LATER'),
      subItems: [
        i18n.t('DATA_MIGRATION_REQUEST_LATER_STEP1'),
        i18n.t('DATA_MIGRATION_REQUEST_LATER_STEP2'),
        i18n.t('DATA_MIGRATION_REQUEST_LATER_STEP3'),
      ],
      isVisibleCancel: false,
    },
    () => accountMigrationUserReject(true),
  );

/** Shows the code with which the older app is opened next. */
export async function accountMigrationGetMigrationCode(): Promise<void> {
  const { session } = credentials;
  const code = await migrationCode();
  if (!code || session !== credentials.session) return;
  const app = olderApp() ?? 'Pemra4';
  given = { app, code, session };
  const content = i18n
    .t(`DATA_MIGRATION_REQUIRE1_${app}`)
    .replace(app.toUpperCase(), oldestVersion(app));
  const content1 = i18n.t(`DATA_MIGRATION_REQUIRE2_${app}`);
  show(
    { content, content1, middleTitle: code },
    accountMigrationOpenRelateApp,
    accountMigrationUserCancel,
  );
}

/** Hands the code to the older app, which moves the data. */
export async function accountMigrationOpenRelateApp(): Promise<void> {
  if (given?.session !== credentials.session) return;
  const { app, code } = given;
  const link = `${app.toLowerCase()}://AccountMigration?code=${encodeURIComponent(code)}`;
  if (!(await openOutside(link)))
    show({ content: 'Please install the app firstly!', isVisibleCancel: false });
}

const ongoing = (app: OlderApp): void =>
  show({
    content: i18n.t('DATA_MIGRATION_ONGOING'),
    content1: i18n.t(`DATA_MIGRATION_CAN_UNINSTALL_${app}`),
    isVisibleCancel: false,
  });

/** Says when the older app has begun to move the data; one listener is enough for every prompt. */
export function accountMigrationAddListener(): void {
  heard?.remove();
  heard = AccountMigrationEvent.addListener(() => ongoing(given?.app ?? olderApp() ?? 'Pemra4'));
}
