import {
  type ConfigPlugin,
  withAndroidManifest,
  withAppDelegate,
  withMainActivity,
} from 'expo/config-plugins';

/** Also lets a project through that was generated before and holds the replacement already. */
function replace(source: string, anchor: string, replacement: string) {
  if (source.includes(replacement)) return source;
  if (!source.includes(anchor)) {
    throw new Error(`The native template has changed: it no longer holds "${anchor}"`);
  }
  return source.replace(anchor, replacement);
}

/** The name under which index.ts registers the app; the templates start one called "main". */
export const withRootComponent: ConfigPlugin<string> = (config, name) => {
  const android = withMainActivity(config, mod => {
    mod.modResults.contents = replace(
      mod.modResults.contents,
      'getMainComponentName(): String = "main"',
      `getMainComponentName(): String = "${name}"`,
    );
    return mod;
  });
  return withAppDelegate(android, mod => {
    const anchor = 'var reactNativeFactory: RCTReactNativeFactory?\n';
    mod.modResults.contents = replace(
      mod.modResults.contents,
      anchor,
      `${anchor}  var reactNativeFactoryModuleName: String { "${name}" }\n`,
    );
    return mod;
  });
};

/** Android tells an app only about the other apps that it has named. */
export const withOpenableLinks: ConfigPlugin<string[]> = (config, schemes) =>
  withAndroidManifest(config, mod => {
    const intent = schemes.map(scheme => ({
      action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
      data: [{ $: { 'android:scheme': scheme } }],
    }));
    mod.modResults.manifest.queries = [{ intent }];
    return mod;
  });
