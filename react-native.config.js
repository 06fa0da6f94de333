const { globSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/** Of the native project that was generated last; nothing where there is none. */
const read = pattern =>
  globSync(pattern, { cwd: __dirname })
    .map(path => readFileSync(join(__dirname, path), 'utf8'))
    .join();

/**
 * The operator's services stop an app that does not hold the operator's file, and attribution has no
 * use without its key. Their kits are linked only into a project that was generated with them.
 */
const leaveOut = (android, ios) => ({
  platforms: { ...(!android && { android: null }), ...(!ios && { ios: null }) },
});
const services = leaveOut(
  read('android/app/google-services.json'),
  read('ios/*/GoogleService-Info.plist'),
);
const attribution = leaveOut(
  // Without the key the manifest refuses the right that the kit would ask for.
  !read('android/app/src/main/AndroidManifest.xml').includes('permission.AD_ID'),
  read('ios/*/AppDelegate.swift').includes('AppsFlyerAttribution'),
);
const kits = ['app', 'analytics', 'crashlytics', 'messaging', 'remote-config'];

module.exports = {
  dependencies: {
    ...Object.fromEntries(kits.map(kit => [`@react-native-firebase/${kit}`, services])),
    'react-native-appsflyer': attribution,
  },
};
