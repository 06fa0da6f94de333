/**
 * Checks what one brand (APP_BRAND) is on phones: bundles the code for Android and iOS down to
 * bytecode, starts it, generates both native projects and reads back what they declare. All of it
 * lies in dist/native/<brand>, where no project of the developer's own is touched.
 */
import { execFile, execFileSync, spawnSync } from 'node:child_process';
import { cpSync, globSync, mkdirSync, readFileSync, rmSync, symlinkSync } from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';

const brand = process.env.APP_BRAND || 'tovema';
const [name, id] = {
  tovema: ['Tovema', 'com.example.tovema'],
  orlimont: ['Orlimont', 'com.example.orlimont'],
}[brand] as [string, string];

const folder = `dist/native/${brand}`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
for (const path of ['package.json', 'app.config.ts', 'settings.ts', 'plugins']) {
  cpSync(path, join(folder, path), { recursive: true });
}
for (const path of ['node_modules', 'src']) symlinkSync(join('../../..', path), join(folder, path));

const env = { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' };
execFileSync('expo', ['prebuild', '--no-install'], { cwd: folder, env });
const bundle = (place: string, ...options: string[]) =>
  promisify(execFile)('expo', ['export', '--output-dir', join(folder, place), ...options], { env });
// Side by side: the bytecode of one platform alone takes a quarter of a minute.
await Promise.all([
  bundle('bytecode/android', '-p', 'android'),
  bundle('bytecode/ios', '-p', 'ios'),
  bundle('readable', '-p', 'android', '-p', 'ios', '--no-bytecode', '--no-minify'),
]);
// As the native builds do. It writes `app.config`.
execFileSync('node', ['node_modules/expo-constants/scripts/getAppConfig.js'], {
  cwd: folder,
  env: { ...env, NODE_ENV: 'production' },
});

const ios = `ios/${name}`;
const declared: Record<string, string[]> = {
  [`${ios}/Info.plist`]: [
    `<key>CFBundleDisplayName</key>\n    <string>${name}</string>`,
    `<string>${id}</string>`,
    'NSLocationWhenInUseUsageDescription',
    'NSLocationAlwaysAndWhenInUseUsageDescription',
    'NSBluetoothAlwaysUsageDescription',
    'NSMicrophoneUsageDescription',
    'NSCalendarsFullAccessUsageDescription',
    `<string>${name} shows you where you are on the map.</string>`,
    'icomoon.ttf',
    '<key>UISupportedInterfaceOrientations</key>\n    <array>\n      <string>UIInterfaceOrientationPortrait</string>\n    </array>',
  ],
  [`${ios}/Supporting/en.lproj/InfoPlist.strings`]: [`${name} shows you where you are`],
  [`${ios}/Supporting/nl.lproj/InfoPlist.strings`]: [`${name} laat op de plattegrond zien`],
  [`${ios}/AppDelegate.swift`]: ['reactNativeFactoryModuleName: String { "TovemaZovoZid" }'],
  [`ios/${name}.xcodeproj/project.pbxproj`]: [`PRODUCT_BUNDLE_IDENTIFIER = "${id}";`],
  [`${ios}/${name}.entitlements`]: [`applinks:open.${brand}.example`],
  'android/app/build.gradle': [`applicationId '${id}'`],
  'android/app/src/main/res/values/strings.xml': [`<string name="app_name">${name}</string>`],
  'android/app/src/main/AndroidManifest.xml': [
    `<data android:scheme="${id}"/>`,
    `<data android:scheme="https" android:host="open.${brand}.example"/>`,
    'android:allowBackup="false"',
    'android:usesCleartextTraffic="true"',
    'android:dataExtractionRules="@xml/data_extraction_rules"',
    ...['ACCESS_BACKGROUND_LOCATION', 'BLUETOOTH_SCAN', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'].map(
      permission => `"android.permission.${permission}"/>`,
    ),
  ],
  'android/app/src/main/java/**/MainActivity.kt': [
    'getMainComponentName(): String = "TovemaZovoZid"',
    'setIntent(intent)',
  ],
  'android/app/src/main/res/xml/data_extraction_rules.xml': ['<device-transfer>'],
};

const missing = Object.entries(declared).flatMap(([pattern, texts]) => {
  const [path] = globSync(pattern, { cwd: folder });
  const text = path ? readFileSync(join(folder, path), 'utf8') : '';
  return texts.filter(wanted => !text.includes(wanted)).map(wanted => `${pattern}: no ${wanted}`);
});
for (const platform of ['android', 'ios']) {
  const [bytecode] = globSync(`${folder}/bytecode/${platform}/**/*.hbc`);
  if (!bytecode) missing.push(`no bytecode for ${platform}`);
  const [code = ''] = globSync(`${folder}/readable/**/${platform}/*.js`);
  const start = ['scripts/startPhone.cjs', code, platform, join(folder, 'app.config')];
  const { status, stderr } = spawnSync('node', start, { encoding: 'utf8' });
  if (status !== 0) missing.push(stderr);
}
if (!readFileSync('index.ts', 'utf8').includes("'TovemaZovoZid'")) {
  missing.push('index.ts: registers the app under another name than the native projects start');
}
if (missing.length > 0) {
  console.error(missing.join('\n'));
  process.exit(1);
}
