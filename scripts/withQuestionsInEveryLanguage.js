const { existsSync, readdirSync } = require('node:fs');
const { join } = require('node:path');
const { loadModuleSync } = require('@expo/require-utils');
const { IOSConfig, withXcodeProject } = require('expo/config-plugins');
const onlyOnIOS = require('../src/i18n/iosQuestions.json');

const appleTags = { zh: 'zh-Hans', zhTw: 'zh-Hant' };

/** Names under which iOS looks for a text too. */
const alsoAs = {
  NSBluetoothPeripheralUsageDescription: 'NSBluetoothAlwaysUsageDescription',
  NSCalendarsUsageDescription: 'NSCalendarsFullAccessUsageDescription',
  NSLocationAlwaysUsageDescription: 'NSLocationAlwaysAndWhenInUseUsageDescription',
};

function questions(language, file) {
  const { texts } = loadModuleSync(file);
  const all = Object.entries({ ...texts, ...onlyOnIOS[language] })
    .filter(([name]) => name.endsWith('UsageDescription'))
    // Expo writes them between quotation marks as they are.
    .map(([name, text]) => [name, text.replace(/["\\]/g, '\\$&')]);
  const again = all.flatMap(([name, text]) => (alsoAs[name] ? [[alsoAs[name], text]] : []));
  return Object.fromEntries([...all, ...again]);
}

/**
 * An iPhone asks for permissions in its own language. Expo's setting for that, `locales`, would put all the texts into the
 * part of the configuration that the app reads at each start.
 */
module.exports = (config) =>
  withXcodeProject(config, async (project) => {
    const { projectRoot } = project.modRequest;
    const i18n = join(projectRoot, 'src/i18n');
    const locales = {};
    for (const language of readdirSync(i18n)) {
      const file = join(i18n, language, 'texts.ts');
      if (existsSync(file)) locales[appleTags[language] ?? language] = questions(language, file);
    }
    project.modResults = await IOSConfig.Locales.setLocalesAsync(
      { ...project, locales },
      { projectRoot, project: project.modResults },
    );
    return project;
  });
