/**
 * Checks the builds for phones without compiling the native code:
 * - bundles the JavaScript, compiles it with Hermes, and starts it with mocked native modules
 * - generates the native projects of both brands, and compares their manifests with the saved ones
 * - checks that the linked native libraries are compatible
 * The files are written to dist/native, so that the developer's own native projects stay as they are.
 * The saved manifests are in scripts/nativeManifests/. Read the reported differences, and accept them with
 *   node scripts/checkNativeBuilds.ts update
 */
import { execFile } from 'node:child_process';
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
import { findMissing, findPitfalls } from './nativeSources.ts';

const run = promisify(execFile);
const root = 'dist/native';
rmSync(root, { recursive: true, force: true });
const environment = { ...process.env, EXPO_OFFLINE: '1', CI: '1', EXPO_NO_TELEMETRY: '1' };

const platforms = ['android', 'ios'] as const;
const codeOf = (platform: string) => String(globSync(`${root}/code/**/${platform}/*.js`)[0]);
const compilers: Partial<Record<NodeJS.Platform, string>> = {
  darwin: 'osx-bin/hermesc',
  linux: 'linux64-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};
const compiler = join('node_modules/hermes-compiler/hermesc', String(compilers[process.platform]));

/**
 * Bundles the JavaScript for both platforms. The brands share these bundles, because the app reads
 * its settings only when it starts.
 */
async function bundleJavaScript() {
  const options = platforms.flatMap(platform => ['-p', platform]);
  // Exports plain JavaScript, as a release build does. It needn't be minified, because `compile`
  // turns it into bytecode afterwards.
  options.push('--no-bytecode', '--no-minify', '--output-dir', `${root}/code`);
  await run('expo', ['export', ...options], { env: environment });
}
const compile = (platform: string) =>
  run(compiler, ['-emit-binary', '-O', '-w', '-out', `${root}/${platform}.hbc`, codeOf(platform)]);

/**
 * Matches JavaScript functions that are missing in Hermes, the engine on phones. Skips comments. No
 * other check finds these functions, because `runNativeBundle.cjs` runs the app in Node.
 */
const missingInHermes =
  /^(?!\s*\*).*?\b(Intl\.(?!Collator|DateTimeFormat|NumberFormat|getCanonicalLocales)\w+|Temporal\.\w+|Array\.fromAsync|Promise\.try|RegExp\.escape)\b/gm;

const findMissingBuiltIns = (platform: string) =>
  [...readFileSync(codeOf(platform), 'utf8').matchAll(missingInHermes)].map(
    ([, name]) => `${platform}: Hermes has no ${name}`,
  );

interface Brand {
  name: string;
  id: string;
  /**
   * True for the brand that is checked with Firebase and the attribution SDK. The other brand is
   * checked without them, because both are optional.
   */
  hasServices: boolean;
}
const brands: Record<string, Brand> = {
  tovema: { name: 'Tovema', id: 'com.example.tovema', hasServices: true },
  orlimont: { name: 'Orlimont', id: 'com.example.orlimont', hasServices: false },
};
const files = {
  FIREBASE_ANDROID_FILE: 'google-services.json',
  FIREBASE_IOS_FILE: 'GoogleService-Info.plist',
};
const plist = '<plist version="1.0"><dict><key>BUNDLE_ID</key><string>x</string></dict></plist>';
const copied = [
  'package.json',
  'app.config.ts',
  'react-native.config.js',
  'settings.ts',
  'plugins',
];

async function generate(brand: string, { hasServices }: Brand) {
  const cwd = join(root, brand);
  mkdirSync(cwd, { recursive: true });
  for (const path of copied) cpSync(path, join(cwd, path), { recursive: true });
  for (const path of ['node_modules', 'src']) symlinkSync(join('../../..', path), join(cwd, path));
  for (const name of Object.values(files)) writeFileSync(join(cwd, name), plist);

  const services = hasServices
    ? {
        ...files,
        ATTRIBUTION_DEV_KEY: 'key',
        ATTRIBUTION_LINK_HOST: `links.${brand}.example`,
        WALLET_SUPPRESSION: 'true',
      }
    : {};
  const env = { ...environment, APP_BRAND: brand, ...services };
  await run('expo', ['prebuild', '--no-install'], { cwd, env });
  // Writes the app's configuration into the file `app.config`, as the native builds do.
  await run('node', ['node_modules/expo-constants/scripts/getAppConfig.js'], {
    cwd,
    env: { ...env, NODE_ENV: 'production' },
  });

  /** Names of the native libraries in the Android build and in the iOS build. */
  const linked = platforms.map(async platform => {
    const options = ['react-native-config', '--json', '--platform', platform];
    const { stdout } = await run('expo-modules-autolinking', options, { cwd, env });
    const { dependencies } = JSON.parse(stdout);
    return Object.keys(dependencies).filter(name => dependencies[name].platforms[platform]);
  });
  return (await Promise.all(linked)).flat();
}

function findUndeclared(brand: string, { name, id, hasServices }: Brand) {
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
      `<string>${name} shows you where you are on the map.</string>`,
      'icomoon.ttf',
      '<key>UISupportedInterfaceOrientations</key>\n    <array>\n      <string>UIInterfaceOrientationPortrait</string>\n    </array>',
    ],
    [`${ios}/Supporting/en.lproj/InfoPlist.strings`]: [`${name} shows you where you are`],
    [`${ios}/Supporting/nl.lproj/InfoPlist.strings`]: [`${name} laat op de plattegrond zien`],
    [`${ios}/AppDelegate.swift`]: [
      'reactNativeFactoryModuleName: String { "TovemaZovoZid" }',
      'guard application.connectedScenes.isEmpty else { return }',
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
      ...['BLUETOOTH', 'RECORD_AUDIO', 'POST_NOTIFICATIONS'].map(
        permission => `"android.permission.${permission}"/>`,
      ),
      '"android.permission.BLUETOOTH_SCAN" android:usesPermissionFlags="neverForLocation"/>',
    ],
    'android/app/src/main/java/**/MainActivity.kt': [
      'getMainComponentName(): String = "TovemaZovoZid"',
      'if (savedInstanceState != null || fromRecents) intent.data = null',
      'setIntent(intent)',
    ],
    'android/app/src/main/res/xml/data_extraction_rules.xml': ['<device-transfer>'],
  };
  const services = {
    [`${ios}/AppDelegate.swift`]: [
      'import FirebaseCore',
      'FirebaseApp.configure()',
      'AppsFlyerAttribution.shared().continue(',
    ],
    [`${ios}/${name}.entitlements`]: [
      'aps-environment',
      `applinks:links.${brand}.example`,
      'com.apple.developer.passkit.pass-presentation-suppression',
    ],
    'ios/Podfile.properties.json': ['"ios.useFrameworks": "dynamic"'],
    'ios/Podfile': ["settings['OTHER_LDFLAGS'] = [*flags, '-ObjC']"],
    'ios/GoogleService-Info.plist': ['BUNDLE_ID'],
    [`${ios}/GoogleService-Info.plist`]: ['BUNDLE_ID'],
    'android/app/build.gradle': [
      'com.google.gms.google-services',
      'com.google.firebase.crashlytics',
    ],
    'android/app/proguard-rules.pro': ['-keep class com.appsflyer.**'],
    'android/app/src/main/AndroidManifest.xml': [
      '"@color/notification_icon_color" tools:replace="android:resource"/>',
      `<data android:scheme="https" android:host="links.${brand}.example"/>`,
    ],
  };

  function read(pattern: string) {
    const [path] = globSync(join(root, brand, pattern));
    return path ? readFileSync(path, 'utf8') : '';
  }
  const missing = Object.entries(declared).flatMap(([pattern, texts]) =>
    texts.filter(text => !read(pattern).includes(text)).map(text => `${pattern}: missing ${text}`),
  );
  for (const [pattern, texts] of Object.entries(services)) {
    const wrong = texts.filter(text => read(pattern).includes(text) !== hasServices);
    missing.push(
      ...wrong.map(text => `${pattern}: ${hasServices ? 'missing' : 'unexpected'} ${text}`),
    );
  }
  // The stores allow access to the location in the background only for a good reason. Tovema has
  // one: the check-in on arrival. Orlimont has none.
  const backgroundLocation = {
    'android/app/src/main/AndroidManifest.xml': 'ACCESS_BACKGROUND_LOCATION',
    'ios/Podfile': 'LocationAlways',
  };
  for (const [path, permission] of Object.entries(backgroundLocation)) {
    if (read(path).includes(permission) !== (brand === 'tovema')) {
      missing.push(`${path}: only the brand that checks guests in on arrival needs ${permission}`);
    }
  }
  if (read(`${ios}/Info.plist`).includes('Allow $(PRODUCT_NAME)')) {
    missing.push(`${ios}/Info.plist: a permission has the default text of a library`);
  }
  return missing;
}

/** Returns a property list with one line for each entry, and without the tags. */
const readPlist = (text: string) =>
  text
    .replace(/<(true|false)\/>/g, '$1')
    .replace(/<\/string>\s*<string>/g, ', ')
    .replace(/<\/key>\s*(<(array|dict)>\s*)*/g, ': ')
    .replace(/<[^>]*>/g, '');

/**
 * Returns what the native projects declare: permissions and their texts, links into the app and to
 * other apps, backup rules and sounds.
 */
function readDeclared(brand: string) {
  const main = 'android/app/src/main';
  const files = [
    `${main}/AndroidManifest.xml`,
    `${main}/res/xml/data_extraction_rules.xml`,
    'ios/*/{Info.plist,*.entitlements}',
    'ios/*/Supporting/*/InfoPlist.strings',
  ];
  const cwd = join(root, brand);
  const texts = files.flatMap(pattern =>
    globSync(pattern, { cwd })
      .sort()
      .map(path => {
        const text = readFileSync(join(cwd, path), 'utf8');
        return `\n# ${path}\n${/plist|entitlements/.test(path) ? readPlist(text) : text}`;
      }),
  );
  const podfile = readFileSync(join(cwd, 'ios/Podfile'), 'utf8');
  const sounds = globSync(['ios/*/*.wav', `${main}/res/raw/*`], { cwd }).sort();
  return [...texts, ...(podfile.match(/setup_permissions[^)]*/) ?? []), ...sounds]
    .join('\n')
    .replace(/^\s+/gm, '');
}

/**
 * Returns the lines in which the manifest of the native projects differs from the saved one. With
 * the argument "update", the new manifest is saved first, so nothing differs.
 */
function findChanges(brand: string) {
  const path = `scripts/nativeManifests/${brand}.txt`;
  const now = readDeclared(brand);
  if (process.argv[2] === 'update') writeFileSync(path, now);
  const kept = readFileSync(path, 'utf8');
  if (kept === now) return [];
  const without = (text: string, other: string) => {
    const lines = other.split('\n');
    return text.split('\n').filter(line => !lines.includes(line));
  };
  return [
    `the manifests differ from ${path}:`,
    ...without(kept, now).map(line => `- ${line}`),
    ...without(now, kept).map(line => `+ ${line}`),
  ];
}

async function start(brand: string, platform: string) {
  const config = join(root, brand, 'app.config');
  try {
    await run('node', ['scripts/runNativeBundle.cjs', codeOf(platform), platform, config]);
    return [];
  } catch (error) {
    return [String((error as { stderr?: string }).stderr)];
  }
}

async function check(brand: string, info: Brand, code: Promise<void>) {
  const linked = await generate(brand, info);
  const missing = [...findUndeclared(brand, info), ...findChanges(brand)];
  const kits = linked.filter(name => /firebase|appsflyer/.test(name));
  if (kits.length !== (info.hasServices ? 12 : 0))
    missing.push(`links the wrong number of SDKs: ${kits}`);
  // Checks the native libraries only for the brand with all SDKs, because it also contains all
  // libraries of the other brand.
  if (info.hasServices) {
    const generated = `${root}/codegen`;
    const script = 'node_modules/react-native/scripts/generate-codegen-artifacts.js';
    const options = ['--path', '.', '--targetPlatform', 'all', '--outputPath', generated];
    await run('node', [script, ...options], { env: environment });
    const libraries = [...new Set(linked)];
    missing.push(...findMissing(libraries, generated));
    missing.push(...findPitfalls(libraries, join(root, brand)));
  }
  await code;
  for (const platform of platforms) missing.push(...(await start(brand, platform)));
  return missing.map(problem => `${brand}: ${problem}`);
}

const code = bundleJavaScript();
const problems = await Promise.all([
  ...Object.entries(brands).map(([brand, info]) => check(brand, info, code)),
  code
    .then(() => Promise.all(platforms.map(compile)))
    .then(() => platforms.flatMap(findMissingBuiltIns)),
]);
const missing = problems.flat();
if (!readFileSync('index.ts', 'utf8').includes("'TovemaZovoZid'")) {
  missing.push('index.ts: the root component has another name than in the native projects');
}
if (missing.length > 0) {
  console.error(missing.join('\n'));
  process.exit(1);
}
