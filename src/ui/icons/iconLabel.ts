import type { TextKey } from '@/i18n/catalogue';
import { i18n } from '@/i18n/i18n';
import type { IconName } from './glyphs';

/** Shapes that mean the same wherever they are pressed. */
const keys: Partial<Record<IconName, TextKey>> = {
  prev: 'back',
  next: 'next',
  close: 'CLOSE',
  confirm: 'OK',
  share: 'share',
  reload: 'refresh',
  evilIconsRefresh: 'refresh',
  ioniconArrowBack: 'back',
  ioniconClose: 'CLOSE',
  trash: 'buttonTitle.delete',
};

/** What a screen reader calls a pressable icon that its screen gave no label. */
export function iconLabel(name: IconName): string {
  const key = keys[name];
  const text = key ? String(i18n.t(key)) : name.replace(/([a-z])([A-Z\d])/g, '$1 $2');
  return text.length > 2 ? text.charAt(0).toUpperCase() + text.slice(1).toLowerCase() : text;
}
