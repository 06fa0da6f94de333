import { setting } from '@/platform/build';
import { firstScreen } from '@/platform/firstScreen';
import { remoteConfig } from '@/platform/remoteConfig';

/**
 * Sets the default values of the remote configuration. The current values are loaded in the
 * background after the first screen.
 */
export async function setRemoteConfigSettings() {
  await remoteConfig.setMinimumFetchInterval(Number(setting('REMOTE_CONFIG_REFRESH_INTERVAL')));
  await remoteConfig.setDefaults({
    reservation_stale_time_long: Number(setting('RESERVATION_STALE_TIME_DEFAULT_LONG')),
    reservation_stale_time_short: Number(setting('RESERVATION_STALE_TIME_DEFAULT_SHORT')),
    minimum_supported_build_version: setting('MINIMUM_SUPPORTED_BUILD_VERSION'),
    minimum_supported_build_version_login_create_account: setting(
      'MINIMUM_SUPPORTED_BUILD_VERSION_LOGIN_CREATE_ACCOUNT',
    ),
  });
  void firstScreen.then(() => remoteConfig.fetchAndActivate()).catch(() => {});
}
