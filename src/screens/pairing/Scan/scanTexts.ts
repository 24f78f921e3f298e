import {
  CORVIK3LITE,
  CORVIK4,
  CORVIK4LITE,
  HALVO,
  TAMSA,
  TAMSAPLUS,
} from '@/app/config/productIds';
import { i18n } from '@/i18n/i18n';

/** Watches that are told about in the words for another. */
const told: Record<string, string | undefined> = {
  [TAMSAPLUS]: TAMSA,
  [CORVIK4]: CORVIK3LITE,
  [CORVIK4LITE]: CORVIK3LITE,
};

/** What stands over and under the camera's window. */
export function scanTexts(type: string): { top: string; bottom: string } {
  const of = (texts: Record<string, readonly string[] | undefined>) =>
    (texts[told[type] ?? type] ?? texts[HALVO] ?? []).join('\n');
  return { top: of(i18n.t('scanPageTop')), bottom: of(i18n.t('scanPageBottom')) };
}
