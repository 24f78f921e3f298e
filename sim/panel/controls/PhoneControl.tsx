import { androidVersions } from '../../phone/androidVersions';
import type { PanelControl } from '../PanelControl';

const languages = {
  'en-GB': 'English',
  'en-US': 'English (US)',
  'de-CH': 'Deutsch',
  'fr-FR': 'Français',
  'zh-CN': '中文',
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
