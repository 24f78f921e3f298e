import { noop } from '@/app/utils/wrappers/noop';
import { locales } from '@/platform/host';
import { canActive } from '../../canActive';
import { LanguageProtocol } from './LanguageProtocol';

/** What watches call the language of a tag such as "zh-Hans-CN" or "pt-BR". */
function codeOf(tag: string): string {
  if (!tag.startsWith('zh')) return tag.slice(0, 2);
  const parts = tag.toLowerCase();
  const isSimplified = parts.includes('hans') || (parts.includes('cn') && !parts.includes('hant'));
  return isSimplified ? 'zh' : 'zh_TW';
}

/** Has the watch speak the phone's language. */
export const setLanguage = canActive(() => {
  const [tag] = locales();
  if (tag) LanguageProtocol.setLanguage(codeOf(tag)).catch(noop);
}, 'ILanguageProtocol');
