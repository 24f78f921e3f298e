/*
 * Builds the choices of a country picker in the app's language, without the codes on a black list.
 * The order comes from a ready list or from sorting the names.
 */
import { AppConstants } from '@/app/config/AppConstants';
import { i18n } from '@/i18n/i18n';
import { languageTag } from '@/i18n/languages';
import { hostOS } from '@/platform/host';

/** No scale is connected there. */
export const withoutScales = ['KP', 'IR'];

/** Chinese phones list countries by their sound. */
const isInPinyin = () => {
  // `zh-Hans-CN` passes both checks, `zh-TW` only the first.
  const locale = AppConstants.locale().toLowerCase();
  return hostOS() === 'android' && locale.includes('zh') && locale.includes('cn');
};

/** The countries to choose from, by name. */
export function countryItems(
  blackList: readonly string[] = [],
): { value: string; label: string }[] {
  const names: Record<string, string> = i18n.t('country');
  // A country without a translation is listed and sorted by its code.
  const nameOf = (code: string) => names[code] ?? code;
  const { compare } = new Intl.Collator(languageTag(i18n.locale));
  // `sort` works in place, so the shared list is copied first.
  const codes = isInPinyin()
    ? AppConstants.countryInPinyin
    : [...AppConstants.countryList].sort((a, b) => compare(nameOf(a), nameOf(b)));
  return codes
    .filter((code) => !blackList.includes(code))
    .map((code) => ({ value: code, label: nameOf(code) }));
}
