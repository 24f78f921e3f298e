import type { DatabaseState } from '@/app/db';
import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';
import { tellOfFullDisk } from '@/sync/uploads/deliveries';

/** Says what people can do when the phone's data can't be read, or nothing can be added to it. */
export function tellOfStoredData({ kind }: DatabaseState): void {
  if (kind === 'full') tellOfFullDisk('storageFull');
  if (kind === 'unreadable')
    systemDialog({ message: i18n.t('storageUnreadable'), buttons: [i18n.t('OK')] }).catch(() => {});
}
