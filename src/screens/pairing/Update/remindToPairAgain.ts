import { GlobalStatusCacheORM } from '@/app/db/accessors/GlobalStatusCacheORM';
import { signedInId } from '@/app/store/signedIn';
import { i18n } from '@/i18n/i18n';
import { hostOS } from '@/platform/host';
import { AlertProcessViewTool } from '@/ui/alerts/AlertProcessViewTool';
import { APVNavigationStyle } from '@/ui/alerts/APVNavigationStyle';

const LATER_SERIES = 51;

/** After an update, an iPhone has to forget a Virell Plus of the later series before it finds it again. */
export async function remindToPairAgain(name: string, onRead: () => void): Promise<void> {
  if (hostOS() !== 'ios' || !name.toLowerCase().includes('virell+')) return;
  const code = GlobalStatusCacheORM.GSCFindMore(signedInId(), [`${name}_deviceCode`]);
  if (code.first?.valueInt !== LATER_SERIES) return;
  const lines = [0, 1, 2, 3, 4] as const;
  const contents = [
    i18n.t('VirellPlus4100UpdateSuccess'),
    ...lines.map((line) => ({
      value: i18n.t(`VirellPlus4100Update${line}`),
      styles: { textAlign: 'left' as const },
    })),
  ];
  AlertProcessViewTool.show(contents, APVNavigationStyle.CONFIRM, () => {
    AlertProcessViewTool.hide();
    onRead();
  });
}
