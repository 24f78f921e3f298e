import { execFileSync } from 'node:child_process';
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { project, stop } from './prepare.mjs';

/** Generates the projects for Android and iOS in a copy, and looks whether they hold what the app needs. */

const appKey = /launch\(\s*'(\w+)'/.exec(readFileSync(join(project, 'index.ts'), 'utf8'))[1];
const asks = (name) => new RegExp(`android.permission.${name}"(?! tools:node="remove")`);

const wanted = {
  'android/app/src/main/java/com/quillmor/rivanta/MainActivity.kt': { has: [`"${appKey}"`] },
  'android/app/src/main/AndroidManifest.xml': {
    has: ['POST_NOTIFICATIONS', 'FOREGROUND_SERVICE_CONNECTED_DEVICE', 'READ_CALENDAR'].map(asks),
    lacks: ['WRITE_CALENDAR', 'RECORD_AUDIO'].map(asks),
  },
  'android/app/src/main/res/values/strings.xml': { has: [/supportsRTL"[^>]*>false/] },
  'android/app/src/main/res/values/styles.xml': {
    has: [/"AppTheme" parent="Theme.AppCompat.Light.NoActionBar"/],
  },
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
    'src/i18n/en',
    'static/app',
  ])
    cpSync(join(project, name), join(copy, name), { recursive: true });
  symlinkSync(join(project, 'node_modules'), join(copy, 'node_modules'));
  execFileSync(join(copy, 'node_modules/.bin/expo'), ['prebuild', '--no-install'], {
    cwd: copy,
    env: { ...process.env, CI: 'true', EXPO_OFFLINE: 'true' },
    stdio: 'inherit',
  });
  for (const [file, { has, lacks = [] }] of Object.entries(wanted)) {
    const text = readFileSync(join(copy, file), 'utf8');
    for (const part of has) if (!text.match(part)) faults.push(`${file} lacks ${part}`);
    for (const part of lacks) if (text.match(part)) faults.push(`${file} holds ${part}`);
  }
} finally {
  rmSync(copy, { recursive: true });
}
if (faults.length > 0) stop(faults.join('\n'));
