/*
 * Picks the guide pictures for the phone's locale, falling back to English for a language without
 * a folder.
 */
import { AppConstants } from '@/app/config/AppConstants';
import { guidePictures, guideTopicPictures, type Picture } from '@/app/config/pictures';

export const topicIcons: Picture[] = Object.values(guideTopicPictures);

const folders: Record<string, keyof typeof guidePictures> = {
  zh: 'CHS',
  zh_tw: 'CHT',
  cs: 'CZ',
  de: 'DE',
  nl: 'DT',
  en: 'EN',
  es: 'ES',
  fr: 'FR',
  el: 'GK',
  it: 'IT',
  ja: 'JP',
  ko: 'KR',
  pl: 'PL',
  pt: 'PT',
  ru: 'RU',
  th: 'TH',
};

/**
 * Other languages go by their first two letters. For Chinese the script outweighs the region:
 * 'zh-Hant-CN' gives 'zh_tw' despite its 'cn', and so does a bare 'zh'.
 */
function codeOf(locale: string): string {
  if (!locale.startsWith('zh')) return locale.slice(0, 2);
  const has = (part: string) => locale.toLowerCase().includes(part);
  return has('hans') || (has('cn') && !has('hant')) ? 'zh' : 'zh_tw';
}

/** The guides in the phone's language, in the order of the topics. */
export const getOryneUserGuideImages = (): Picture[] => [
  ...guidePictures[folders[codeOf(AppConstants.locale())] ?? 'EN'],
];
