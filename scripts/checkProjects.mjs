/*
 * Lets Expo write the native projects into a temporary folder and compares their text with
 * `wanted`, which lists what a file must have and must lack. Deviations gather in `faults`, so
 * that one run names them together. The questions that iOS asks are checked apart, language by
 * language, by the names found in the generated `Info.plist`.
 */
import { execFileSync } from 'node:child_process';
import {
  cpSync,
  existsSync,
  mkdtempSync,
  readdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
} from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { project, stop } from './prepare.mjs';

/** Generates the projects for Android and iOS in a copy, and looks whether they hold what the app needs. */

const appKey = /launch\(\s*'(\w+)'/.exec(readFileSync(join(project, 'index.ts'), 'utf8'))[1];
/**
 * An entry marked `tools:node="remove"` strips a permission instead of asking for it, so
 * `android.permission.RECORD_AUDIO" tools:node="remove"` doesn't match.
 */
const asks = (name) => new RegExp(`android.permission.${name}"(?! tools:node="remove")`);

/**
 * Strings are looked for as they stand, patterns are tested. Each file named here has to exist
 * after the prebuild, since reading a missing one throws.
 */
const wanted = {
  'android/app/src/main/java/com/quillmor/rivanta/MainActivity.kt': {
    has: [
      `"${appKey}"`,
      /import android.content.Intent\n/,
      /onNewIntent\(intent: Intent\) {\s+setIntent\(intent\)/,
      /onCreate\(.*\) {\s+val isBroughtBack = .*\s+if \(.*isBroughtBack\) intent.data = null/,
    ],
  },
  'android/app/src/main/AndroidManifest.xml': {
    has: [
      ...['POST_NOTIFICATIONS', 'FOREGROUND_SERVICE_CONNECTED_DEVICE', 'READ_CALENDAR'].map(asks),
      /<queries>[^]*action.MAIN[^]*category.LAUNCHER[^]*<.queries>/,
    ],
    lacks: ['WRITE_CALENDAR', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'].map(asks),
  },
  'android/app/src/main/res/values/strings.xml': { has: [/supportsRTL"[^>]*>false/] },
  'android/app/src/main/res/values/styles.xml': {
    has: [/"AppTheme" parent="Theme.AppCompat.Light.NoActionBar"/],
  },
  'ios/Podfile': { has: ["use_expo_modules!(exclude: ['react-native-fbsdk-next'])"] },
  'ios/Rivanta/AppDelegate.swift': { has: [`"${appKey}"`] },
  'ios/Rivanta/Info.plist': {
    has: [
      'bluetooth-central',
      'NSHealthUpdateUsage',
      'NSCalendarsFullAccessUsage',
      /supportsRTL<.key>\s*<false/,
    ],
    // Expo's stock texts begin so.
    lacks: [/Allow \$\(PRODUCT_NAME\)/, 'NSReminders'],
  },
  'ios/Rivanta/Rivanta.entitlements': { has: ['aps-environment', 'healthkit', 'wifi-info'] },
  'ios/Rivanta/SplashScreen.storyboard': { has: ['SplashScreenLogo'] },
};

const copy = mkdtempSync(join(tmpdir(), 'rivanta-'));
const faults = [];
try {
  for (const name of [
    'app.config.ts',
    'package.json',
    'index.ts',
    'scripts',
    'src/i18n',
    'static/app',
  ])
    cpSync(join(project, name), join(copy, name), { recursive: true });
  // A link saves copying the packages, and the removal at the end takes away the link, not what it
  // points to.
  symlinkSync(join(project, 'node_modules'), join(copy, 'node_modules'));
  // Installs no packages and, with `CI`, asks nothing. A failing prebuild throws, which ends the
  // run after the cleanup without any comparison.
  execFileSync(join(copy, 'node_modules/.bin/expo'), ['prebuild', '--no-install'], {
    cwd: copy,
    env: { ...process.env, CI: 'true', EXPO_OFFLINE: 'true' },
    stdio: 'inherit',
  });
  const read = (file) => readFileSync(join(copy, file), 'utf8');
  const holds = (text, part) => (typeof part === 'string' ? text.includes(part) : part.test(text));
  for (const [file, { has, lacks = [] }] of Object.entries(wanted)) {
    const text = read(file);
    for (const part of has) if (!holds(text, part)) faults.push(`${file} lacks ${part}`);
    for (const part of lacks) if (holds(text, part)) faults.push(`${file} holds ${part}`);
  }

  // All that an iPhone asks, it asks in every language of the app.
  const questions = read('ios/Rivanta/Info.plist').match(/NS\w+UsageDescription/g);
  // A folder counts as a language only if it holds a `texts.ts`; with three such folders, three
  // `.lproj` folders are expected.
  const translations = readdirSync(join(copy, 'src/i18n')).filter((name) =>
    existsSync(join(copy, 'src/i18n', name, 'texts.ts')),
  );
  const supporting = 'ios/Rivanta/Supporting';
  const asked = readdirSync(join(copy, supporting)).filter((name) => name.endsWith('.lproj'));
  if (asked.length !== translations.length) faults.push(`${supporting} has only ${asked}`);
  for (const folder of asked) {
    // Looks for the key with an opening quote after it, such as `NSHealthUpdateUsageDescription =
    // "`; the wording itself isn't compared.
    const text = read(`${supporting}/${folder}/InfoPlist.strings`);
    for (const name of questions)
      if (!text.includes(`${name} = "`)) faults.push(`${folder} lacks ${name}`);
  }
} finally {
  rmSync(copy, { recursive: true });
}
// Stands after the `finally`, so the copy is gone before the faults are told.
if (faults.length > 0) stop(faults.join('\n'));
