const { existsSync, globSync } = require('node:fs');
const { join } = require('node:path');

/**
 * The operator's services stop an app that does not hold the operator's file, so their kits are
 * linked only into a project that was generated with it.
 */
const kits = ['app', 'analytics', 'crashlytics', 'messaging', 'remote-config'];
const platforms = {
  ...(!existsSync(join(__dirname, 'android/app/google-services.json')) && { android: null }),
  ...(globSync('ios/*/GoogleService-Info.plist', { cwd: __dirname }).length === 0 && { ios: null }),
};

module.exports = {
  dependencies: Object.fromEntries(
    kits.map(kit => [`@react-native-firebase/${kit}`, { platforms }]),
  ),
};
