import { locales } from '@/platform/host';
import type { Language } from './catalogue';

/** Every language but English has a file of its own, which is only loaded when the language is chosen. */
export const languages: Record<string, () => Promise<Language>> = {
  cs: async () => (await import('./cs/cs')).cs,
  de: async () => (await import('./de/de')).de,
  el: async () => (await import('./el/el')).el,
  es: async () => (await import('./es/es')).es,
  fr: async () => (await import('./fr/fr')).fr,
  he: async () => (await import('./he/he')).he,
  it: async () => (await import('./it/it')).it,
  ja: async () => (await import('./ja/ja')).ja,
  ko: async () => (await import('./ko/ko')).ko,
  nl: async () => (await import('./nl/nl')).nl,
  pl: async () => (await import('./pl/pl')).pl,
  pt: async () => (await import('./pt/pt')).pt,
  ru: async () => (await import('./ru/ru')).ru,
  th: async () => (await import('./th/th')).th,
  zh: async () => (await import('./zh/zh')).zh,
  zhTw: async () => (await import('./zhTw/zhTw')).zhTw,
};

/** What phones call a language that has another name here. */
const aliases: Record<string, string> = {
  // Android's old name for Hebrew.
  iw: 'he',
  'zh-CN': 'zh',
  'zh-Hans': 'zh',
  'zh-Hant': 'zhTw',
  'zh-HK': 'zhTw',
  'zh-TW': 'zhTw',
};

/** A language's name as `Intl` takes it. */
export const languageTag = (language: string): string => (language === 'zhTw' ? 'zh-TW' : language);

/** The first preferred language that is offered, in whatever region; English when there is none. */
export function chooseLanguage(preferred: string[], offered: string[]): string {
  for (const tag of preferred) {
    const parts = tag.split('-');
    for (; parts.length > 0; parts.pop()) {
      const name = parts.join('-');
      const language = aliases[name] ?? name;
      if (offered.includes(language)) return language;
    }
  }
  return 'en';
}

/** The language in which the app speaks on this phone. */
export const phoneLanguage = (): string =>
  chooseLanguage(locales(), ['en', ...Object.keys(languages)]);
