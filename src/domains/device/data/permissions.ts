import { useMemo } from 'react';
import { useMetrics } from '@/analytics/metrics';
import { now } from '@/core/clock';
import { type MessageId, type Text, useText } from '@/i18n/texts';
import { showAlert } from '@/platform/alert';
import { bluetooth } from '@/platform/bluetooth';
import { isAndroid } from '@/platform/build';
import { location } from '@/platform/location';
import { type Permission, permissions } from '@/platform/permissions';
import { getLocationLevel, getLocationProperty } from '../rules/locationPermission';

/**
 * Time in which no guest can answer a prompt, in milliseconds. If a response arrives sooner, the
 * phone has shown no prompt.
 */
const NO_DIALOG = isAndroid ? 300 : 100;

/**
 * Requests a permission. If the phone has shown no prompt, this opens the settings, because the
 * guest can only change the permission there.
 */
async function withSettings<Answer>(ask: () => Promise<Answer>) {
  const asked = now();
  const answer = await ask();
  if (now() - asked <= NO_DIALOG) permissions.openSettings();
  return answer;
}

const isGranted = async (permission: Permission) =>
  (await permissions.check(permission)) === 'granted';

async function areAllGranted(wanted: Permission[]) {
  const answers = await Promise.all(wanted.map(isGranted));
  return answers.every(Boolean);
}

async function getAndroidLocationPermissions() {
  const [coarsePermission, finePermission, backgroundPermission] = await Promise.all([
    permissions.check('roughLocation'),
    permissions.check('location'),
    permissions.check('backgroundLocation'),
  ]);
  return { coarsePermission, finePermission, backgroundPermission };
}

const withoutBluetooth = ['Unknown', 'Resetting', 'Unsupported', 'Unauthorized'];

/** Functions that show no texts to the guest, and therefore don’t depend on the language. */
const silent = {
  getAndroidLocationPermissions,

  async getLocationPermissions() {
    const { finePermission, backgroundPermission } = await getAndroidLocationPermissions();
    return getLocationLevel({ fine: finePermission, background: backgroundPermission });
  },

  getMicrophonePermission: () => isGranted('microphone'),

  async areAllBluetoothPermissionsGranted() {
    const answer = await permissions.check('bluetooth');
    // iOS and older Android versions have no such permission. There, the Bluetooth state shows
    // whether the app may use Bluetooth.
    return answer === 'unavailable'
      ? !withoutBluetooth.includes(await bluetooth.getState())
      : answer === 'granted';
  },

  areAllLocationPermissionsGranted: ({ includeBackgroundPermission = false } = {}) =>
    areAllGranted([
      'roughLocation',
      'location',
      ...(includeBackgroundPermission && isAndroid ? (['backgroundLocation'] as const) : []),
    ]),

  isBluetoothEnabled: async () => (await bluetooth.getState()) !== 'PoweredOff',
  isLocationEnabled: () => location.isEnabled(),
  isBackgroundLocationPermissionGranted: () => isGranted('backgroundLocation'),

  async requestEnableBluetooth() {
    if ((await bluetooth.getState()) !== 'PoweredOff') return;
    await bluetooth.requestEnable().catch(() => {});
  },

  requestMicrophonePermission: async () =>
    (await withSettings(() => permissions.request('microphone'))) === 'granted',

  openAppSettings: () => permissions.openSettings(),
};

/**
 * Returns the functions that may show a translated text to the guest, such as the reason for a
 * permission.
 */
function speaking(text: Text) {
  const rationale = (title: MessageId, message: MessageId) => ({
    title: text(title),
    message: text(message),
    buttonNegative: text('app.general.cancel'),
    buttonPositive: text('app.key.giveRights'),
  });
  const requestLocation = () =>
    permissions.request(
      'location',
      rationale('app.key.location', 'app.key.locationRightsDescription'),
    );

  return {
    async requestBluetoothPermissions() {
      if (!isAndroid) return permissions.openSettings();
      await withSettings(() =>
        permissions.request(
          'bluetooth',
          rationale('app.key.bluetooth', 'app.key.bluetoothRightsDescription'),
        ),
      );
    },

    /**
     * Requests the location permission. Android has no prompt for the level "always", so the app
     * requests "whenInUse" there. If the phone shows no prompt, the settings open.
     */
    async requestLocationPermissions(level?: 'whenInUse' | 'always') {
      const isAlways = level === 'always' && !isAndroid;
      await withSettings(() =>
        isAlways ? permissions.request('backgroundLocation') : requestLocation(),
      );
    },

    requestAndroidLocationPermissions: async () => (await requestLocation()) === 'granted',

    async requestEnableLocation() {
      if (await location.isEnabled()) return;
      await location.requestEnable().catch(() => showAlert('', text('app.key.locationDisabled')));
    },
  };
}

/**
 * Returns functions that check and request the phone’s permissions, and turn on Bluetooth and
 * location services.
 */
export function usePermissions() {
  const text = useText();
  const { setUserProperty } = useMetrics();
  return useMemo(
    () => ({
      ...silent,
      ...speaking(text),
      async setLocationUserProperty() {
        const [answers, isEnabled] = await Promise.all([
          getAndroidLocationPermissions(),
          location.isEnabled(),
        ]);
        const property = getLocationProperty({
          isAndroid,
          isEnabled,
          background: answers.backgroundPermission,
          fine: answers.finePermission,
          coarse: answers.coarsePermission,
        });
        setUserProperty('location_permission', property);
      },
    }),
    [text, setUserProperty],
  );
}
