import { credentials } from '@/app/store/credentials';
import { i18n } from '@/i18n/i18n';
import { openOutside } from '@/platform/links';
import { OverlayStack } from '@/ui/overlays/OverlayStack';
import { AccountMigrationView, type MigrationStep } from './AccountMigrationView';
import { accountMigrationUserReject } from './migrationInfo';
import { migrationCode } from './migrationRequests';
import { oldestVersion, type OlderApp } from './olderApps';

const nothing = async () => {};

/** Lays a step over the app. Its own buttons take it off, whatever has been laid over it since. */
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

export const ask = (app: OlderApp): void => show(question(), () => giveCode(app), later);

/** How to move the data another time. */
export const later = async (): Promise<void> =>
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
export async function giveCode(app: OlderApp): Promise<void> {
  const { session } = credentials;
  const code = await migrationCode();
  if (!code || session !== credentials.session) return;
  const content = i18n
    .t(`DATA_MIGRATION_REQUIRE1_${app}`)
    .replace(app.toUpperCase(), oldestVersion(app));
  const content1 = i18n.t(`DATA_MIGRATION_REQUIRE2_${app}`);
  show({ content, content1, middleTitle: code }, () => openOlderApp(app, code), later);
}

async function openOlderApp(app: OlderApp, code: string): Promise<void> {
  const link = `${app.toLowerCase()}://AccountMigration?code=${encodeURIComponent(code)}`;
  if (!(await openOutside(link)))
    show({ content: 'Please install the app firstly!', isVisibleCancel: false });
}

export const ongoing = (app: OlderApp): void =>
  show({
    content: i18n.t('DATA_MIGRATION_ONGOING'),
    content1: i18n.t(`DATA_MIGRATION_CAN_UNINSTALL_${app}`),
    isVisibleCancel: false,
  });
