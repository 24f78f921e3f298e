import { androidVersions } from '../../../phone/androidVersions';
import type { PanelControl } from '../../PanelControl';

const languages = {
  'en-GB': 'English',
  'en-US': 'English (US)',
  'cs-CZ': 'Čeština',
  'de-CH': 'Deutsch',
  'es-ES': 'Español',
  'fr-FR': 'Français',
  'it-IT': 'Italiano',
  'nl-NL': 'Nederlands',
  'pl-PL': 'Polski',
  'pt-PT': 'Português',
  'el-GR': 'Ελληνικά',
  'ru-RU': 'Русский',
  'he-IL': 'עברית',
  'th-TH': 'ไทย',
  'ko-KR': '한국어',
  'ja-JP': '日本語',
  'zh-CN': '简体中文',
  'zh-TW': '繁體中文',
  'sv-SE': 'Svenska (the app lacks it)',
};

/** What the phone is. It takes effect by starting the app again. */
export const control: PanelControl = {
  title: 'Phone',
  group: 'Start',
  place: 10,
  Control: ({ phone, startAgain }) => {
    const { os, apiLevel, locales } = phone.state;
    const change = (state: Parameters<typeof phone.set>[0]) => {
      phone.set(state);
      startAgain();
    };
    return (
      <>
        <label>
          Platform
          <select
            value={os}
            onChange={({ target }) => change({ os: target.value === 'ios' ? 'ios' : 'android' })}
          >
            <option value="android">Android</option>
            <option value="ios">iOS</option>
          </select>
        </label>
        {os === 'android' && (
          <label>
            Android version
            <select
              value={apiLevel}
              onChange={({ target }) => change({ apiLevel: Number(target.value) })}
            >
              {Object.entries(androidVersions)
                .reverse()
                .map(([level, version]) => (
                  <option key={level} value={level}>
                    {version}
                  </option>
                ))}
            </select>
          </label>
        )}
        <label>
          Language
          <select value={locales[0]} onChange={({ target }) => change({ locales: [target.value] })}>
            {Object.entries(languages).map(([tag, name]) => (
              <option key={tag} value={tag}>
                {name}
              </option>
            ))}
          </select>
        </label>
      </>
    );
  },
};
