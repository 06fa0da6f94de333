/**
 * Checks what one brand (APP_BRAND) is on phones: bundles the code for Android and iOS down to
 * bytecode, starts it, generates both native projects, reads back what they declare and whether the
 * libraries that they link fit together. All of it lies in dist/native/<brand>, where no project of
 * the developer's own is touched.
 */
import { execFile, execFileSync, spawnSync } from 'node:child_process';
import {
  cpSync,
  globSync,
  mkdirSync,
  readFileSync,
  rmSync,
  symlinkSync,
  writeFileSync,
} from 'node:fs';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { findMissing } from './nativeSources.ts';

const brand = process.env.APP_BRAND || 'tovema';
const [name, id] = {
  tovema: ['Tovema', 'com.example.tovema'],
  orlimont: ['Orlimont', 'com.example.orlimont'],
}[brand] as [string, string];

const folder = `dist/native/${brand}`;
rmSync(folder, { recursive: true, force: true });
mkdirSync(folder, { recursive: true });
for (const path of [
  'package.json',
  'app.config.ts',
  'react-native.config.js',
  'settings.ts',
  'plugins',
]) {
  cpSync(path, join(folder, path), { recursive: true });
}
for (const path of ['node_modules', 'src']) symlinkSync(join('../../..', path), join(folder, path));

/** One brand is built with the operator's services, the other without: both have to start. */
const hasServices = brand === 'tovema';
const files = {
  FIREBASE_ANDROID_FILE: 'google-services.json',
  FIREBASE_IOS_FILE: 'GoogleService-Info.plist',
};
const plist = '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>x</string></dict></plist>';
for (const name of Object.values(files)) writeFileSync(join(folder, name), plist);

const env = {
  ...process.env,
  ...(hasServices && { ...files, ATTRIBUTION_DEV_KEY: 'key' }),
  ...{ EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' },
};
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
    'NSCalendarsWriteOnlyAccessUsageDescription',
    'NSPhotoLibraryUsageDescription',
    `<string>${name} shows you where you are on the map.</string>`,
    'icomoon.ttf',
    '<key>UISupportedInterfaceOrientations</key>\n    <array>\n      <string>UIInterfaceOrientationPortrait</string>\n    </array>',
  ],
  [`${ios}/Supporting/en.lproj/InfoPlist.strings`]: [`${name} shows you where you are`],
  [`${ios}/Supporting/nl.lproj/InfoPlist.strings`]: [`${name} laat op de plattegrond zien`],
  [`${ios}/AppDelegate.swift`]: [
    'reactNativeFactoryModuleName: String { "TovemaZovoZid" }',
    'rootViewFactory.initializeReactHost(',
  ],
  [`ios/${name}.xcodeproj/project.pbxproj`]: [`PRODUCT_BUNDLE_IDENTIFIER = "${id}";`],
  [`${ios}/${name}.entitlements`]: [`applinks:open.${brand}.example`],
  'android/app/build.gradle': [`applicationId '${id}'`],
  'android/build.gradle': ['ext.compileSdk = ext.compileSdkVersion'],
  'android/app/src/main/res/values/strings.xml': [`<string name="app_name">${name}</string>`],
  'android/app/src/main/AndroidManifest.xml': [
    `<data android:scheme="${id}"/>`,
    `<data android:scheme="https" android:host="open.${brand}.example"/>`,
    'android:allowBackup="false"',
    'android:usesCleartextTraffic="true"',
    'android:dataExtractionRules="@xml/data_extraction_rules"',
    ...['ACCESS_BACKGROUND_LOCATION', 'BLUETOOTH', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'].map(
      permission => `"android.permission.${permission}"/>`,
    ),
    '"android.permission.BLUETOOTH_SCAN" android:usesPermissionFlags="neverForLocation"/>',
  ],
  'android/app/src/main/java/**/MainActivity.kt': [
    'getMainComponentName(): String = "TovemaZovoZid"',
    'setIntent(intent)',
  ],
  'android/app/src/main/res/xml/data_extraction_rules.xml': ['<device-transfer>'],
};

/** The libraries that both native builds link. */
const linked = ['android', 'ios'].flatMap(platform => {
  const options = ['react-native-config', '--json', '--platform', platform];
  const answer = execFileSync('expo-modules-autolinking', options, { cwd: folder, env });
  const { dependencies } = JSON.parse(String(answer));
  return Object.keys(dependencies).filter(name => dependencies[name].platforms[platform]);
});
const kits = linked.filter(name => /firebase|appsflyer/.test(name));
const services = {
  [`${ios}/AppDelegate.swift`]: [
    'import FirebaseCore',
    'FirebaseApp.configure()',
    'AppsFlyerAttribution.shared().continue(',
  ],
  [`${ios}/${name}.entitlements`]: ['aps-environment'],
  'ios/Podfile.properties.json': ['"ios.useFrameworks": "dynamic"'],
  'android/app/build.gradle': ['com.google.gms.google-services', 'com.google.firebase.crashlytics'],
  'android/app/src/main/AndroidManifest.xml': [
    '"@color/notification_icon_color" tools:replace="android:resource"/>',
  ],
};

function read(pattern: string) {
  const [path] = globSync(pattern, { cwd: folder });
  return path ? readFileSync(join(folder, path), 'utf8') : '';
}
const missing = Object.entries(declared).flatMap(([pattern, texts]) =>
  texts.filter(text => !read(pattern).includes(text)).map(text => `${pattern}: no ${text}`),
);
for (const [pattern, texts] of Object.entries(services)) {
  const wrong = texts.filter(text => read(pattern).includes(text) !== hasServices);
  missing.push(
    ...wrong.map(text => `${pattern}: ${hasServices ? 'no' : 'but no services:'} ${text}`),
  );
}
if (read(`${ios}/Info.plist`).includes('Allow $(PRODUCT_NAME)')) {
  missing.push(`${ios}/Info.plist: a library asks for a right in words of its own`);
}
if (kits.length !== (hasServices ? 12 : 0)) missing.push(`links these services: ${kits}`);
// The other brand links a part of the same libraries.
if (hasServices) {
  const options = ['--path', '.', '--targetPlatform', 'all', '--outputPath', `${folder}/codegen`];
  const generate = 'node_modules/react-native/scripts/generate-codegen-artifacts.js';
  execFileSync('node', [generate, ...options], { env });
  missing.push(...findMissing([...new Set(linked)], `${folder}/codegen`));
}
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
