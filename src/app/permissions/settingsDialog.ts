import { i18n } from '@/i18n/i18n';
import { systemDialog } from '@/platform/dialog';
import { hostOS } from '@/platform/host';
import { openAppSettings } from '@/platform/permissions';

/** Says why a refused permission is needed and leads to where it can be given. */
export async function settingsDialog(message: string): Promise<void> {
  const ok = i18n.t('OK');
  const buttons = hostOS() === 'android' ? [i18n.t('CANCEL'), ok] : [ok, i18n.t('CANCEL')];
  const pressed = await systemDialog({ message, buttons });
  if (buttons[pressed] === ok) await openAppSettings().catch(() => {});
}
