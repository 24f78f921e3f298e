import type { DatabaseState } from '@/app/db';
import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';

/** Says what people can do when the phone's data can't be read, or nothing can be added to it. */
export async function tellOfStoredData({ kind }: DatabaseState): Promise<void> {
  if (kind === 'ready') return;
  const message = i18n.t(kind === 'full' ? 'storageFull' : 'storageUnreadable');
  await systemDialog({ message, buttons: [i18n.t('OK')] });
}
