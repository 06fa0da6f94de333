const { globSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

/**
 * Returns the text of the matching files in the generated native projects. It is empty if there are
 * none.
 */
const read = pattern =>
  globSync(pattern, { cwd: __dirname })
    .map(path => readFileSync(join(__dirname, path), 'utf8'))
    .join();

/**
 * Leaves a library out of the build for each platform whose argument is empty. Firebase crashes an
 * app without the operator's settings file, and attribution needs a key. The generated native
 * projects show whether they have the file and the key.
 */
const leaveOut = (android, ios) => ({
  platforms: { ...(!android && { android: null }), ...(!ios && { ios: null }) },
});
const services = leaveOut(
  read('android/app/google-services.json'),
  read('ios/*/GoogleService-Info.plist'),
);
const attribution = leaveOut(
  // Without the key, `app.config.ts` removes the permission that the attribution SDK would request.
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
