import type { Translation } from './catalogue';

/**
 * Every language but English has a file of its own, which is only loaded when the language is chosen:
 * `de: async () => (await import('./de/de')).de`.
 */
export const languages: Record<string, () => Promise<Translation>> = {};

/** What phones call a language that has another name here. */
const aliases: Record<string, string> = {
  'zh-CN': 'zh',
  'zh-Hans': 'zh',
  'zh-Hant': 'zhTw',
  'zh-HK': 'zhTw',
  'zh-TW': 'zhTw',
};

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
