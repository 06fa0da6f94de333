/**
 * Settings of a build for the sandbox, which are also the defaults. Other values come from the
 * environment or a `.env` file. `.env.example` explains them. A value that starts with "/" is a
 * path on the sandbox.
 */
const sandbox = {
  ENVIRONMENT: 'sandbox',
  APP_BRAND: 'tovema',
  DEMO_MODE: 'false',
  BUNDLE_ID: '',
  APP_VERSION: '1.0.0',
  BUILD_NUMBER: '100',

  SANDBOX_URL: 'http://localhost:8080',
  IDENTITY_API_URL: '/identity/graphql',
  RESERVATION_API_URL: '/reservation/graphql',
  PARK_API_URL: '/park/graphql',
  WEB_HOST: 'www.tovema.example',
  IMAGE_CDN_HOST: '',

  SAP_CDC_BASE_URL: '/login',
  SAP_CDC_API_KEY: 'sandbox',
  SAP_CDC_CLIENT_ID: 'guest-app',
  SAP_CDC_REDIRECT_URI: '/login/done.html',
  SAP_CDC_RESPONSE_TYPE: 'code',
  SAP_CDC_SCOPE: 'openid+email+profile',
  SAP_CDC_LOGOUT_URI: '/login/logout.html',

  SALTO_BASE_URL: '/lock/api',
  SALTO_IDENTITY_BASE_URL: '/lock/identity',
  SALTO_SIGN_IN_HOST: '/lock/sign-in',
  SALTO_CLIENT_ID: 'guest-app',
  SALTO_GUEST_CLIENT_ID: 'shared-key',
  SALTO_REDIRECT_URI: '/lock/identity/success.html',
  SALTO_SCOPE: 'user_api.full_access',
  SALTO_RESPONSE_TYPE: 'code',
  SALTO_RESPONSE_MODE: 'query',
  SALTO_CODE_CHALLENGE_METHOD: 'S256',
  KEY_SHARE_CIPHER_KEY: 'sandboxkey0123456789',
  KEY_VIDEO_IMAGE: '/pictures/lodge.jpg',

  MAP_STYLE_HOST: '/map',
  MAP_STYLE_LIGHT: 'day',
  MAP_STYLE_DARK: 'night',
  MAP_STYLE_KEY: 'sandbox0000000000map',
  MAP_FONT: 'Arial Bold',

  ATTRIBUTION_DEV_KEY: '',
  ATTRIBUTION_LINK_HOST: '',
  WALLET_SUPPRESSION: 'false',
  FIREBASE_ANDROID_FILE: '',
  FIREBASE_IOS_FILE: '',
  REMOTE_CONFIG_REFRESH_INTERVAL: '3600000',
  RESERVATION_STALE_TIME_DEFAULT_SHORT: '60000',
  RESERVATION_STALE_TIME_DEFAULT_LONG: '600000',
  MINIMUM_SUPPORTED_BUILD_VERSION: '1',
  MINIMUM_SUPPORTED_BUILD_VERSION_LOGIN_CREATE_ACCOUNT: '1',
};

export type Settings = Record<keyof typeof sandbox, string>;
export type SettingName = keyof Settings;

/** Settings that may keep their default in a build for guests. All others have to be set. */
const keepsItsDefault: SettingName[] = [
  'APP_BRAND',
  'DEMO_MODE',
  'SANDBOX_URL',
  'IMAGE_CDN_HOST',
  'ATTRIBUTION_DEV_KEY',
  'ATTRIBUTION_LINK_HOST',
  'WALLET_SUPPRESSION',
  'FIREBASE_ANDROID_FILE',
  'FIREBASE_IOS_FILE',
  'SAP_CDC_RESPONSE_TYPE',
  'SALTO_RESPONSE_TYPE',
  'SALTO_RESPONSE_MODE',
  'SALTO_CODE_CHALLENGE_METHOD',
  // `SALTO_SIGN_IN_HOST` may be empty in a build for guests. Its default is still rejected, because
  // the default is a path on the sandbox.
  'SALTO_SIGN_IN_HOST',
  'REMOTE_CONFIG_REFRESH_INTERVAL',
  'RESERVATION_STALE_TIME_DEFAULT_SHORT',
  'RESERVATION_STALE_TIME_DEFAULT_LONG',
  'MINIMUM_SUPPORTED_BUILD_VERSION',
  'MINIMUM_SUPPORTED_BUILD_VERSION_LOGIN_CREATE_ACCOUNT',
];

const isWholeNumber = (text: string) => /^\d+$/.test(text);

const names = Object.keys(sandbox) as SettingName[];

export function buildSettings(env: Record<string, string | undefined> = process.env): Settings {
  const settings: Settings = { ...sandbox };
  for (const name of names) settings[name] = env[name] ?? sandbox[name];
  settings.BUNDLE_ID ||= `com.example.${settings.APP_BRAND}`;

  const problems: string[] = [];
  if (!['sandbox', 'staging', 'production'].includes(settings.ENVIRONMENT)) {
    problems.push('ENVIRONMENT must be sandbox, staging or production');
  }
  if (!['tovema', 'orlimont'].includes(settings.APP_BRAND)) {
    problems.push('APP_BRAND must be tovema or orlimont');
  }
  if (settings.BUNDLE_ID.includes('orlimont') !== (settings.APP_BRAND === 'orlimont')) {
    problems.push('BUNDLE_ID must contain "orlimont" for that brand, and for no other one');
  }
  if (!/^\d+(\.\d+){0,2}$/.test(settings.APP_VERSION)) {
    problems.push('APP_VERSION must be up to three whole numbers with dots between them');
  }
  if (!/^[a-z\d]{20}$/.test(settings.KEY_SHARE_CIPHER_KEY)) {
    problems.push('KEY_SHARE_CIPHER_KEY must have 20 lowercase letters and digits');
  }
  if (!/^[a-z\d.-]*$/.test(settings.ATTRIBUTION_LINK_HOST)) {
    problems.push('ATTRIBUTION_LINK_HOST must be a host without "https://" and path');
  }
  if (!settings.FIREBASE_ANDROID_FILE !== !settings.FIREBASE_IOS_FILE) {
    problems.push(
      'FIREBASE_ANDROID_FILE and FIREBASE_IOS_FILE must both be set, or neither of them',
    );
  }
  for (const name of names) {
    if (isWholeNumber(sandbox[name]) && !isWholeNumber(settings[name])) {
      problems.push(`${name} must be a whole number`);
    }
  }
  if (settings.ENVIRONMENT !== 'sandbox') {
    for (const name of names) {
      if (!env[name] && !keepsItsDefault.includes(name)) problems.push(`${name} is missing`);
      else if (settings[name].startsWith('/') && !name.endsWith('_FILE'))
        problems.push(`${name} is a path on the sandbox`);
    }
  }
  if (problems.length > 0) {
    throw new Error(
      `The settings of this build are not valid:\n- ${problems.join('\n- ')}\nSee .env.example.`,
    );
  }
  return settings;
}
