import type { ReservationRecord } from '@/records/reservationRecord';
import { phone } from '../../../../scripts/jest/simulatedPhone';

const mockModule = (name: keyof typeof phone.modules) =>
  require('../../../../scripts/jest/simulatedPhone').phone.modules[name];
jest.mock('react-native-permissions', () => ({
  ...jest.requireActual('react-native-permissions/mock'),
  ...mockModule('react-native-permissions'),
}));
jest.mock('react-native-ble-manager', () => mockModule('react-native-ble-manager'));
jest.mock('expo-location', () => mockModule('expo-location'));

let stop: () => unknown;
afterEach(() => stop());

/**
 * Renders the hooks on a simulated Android phone with this API level. The modules are loaded again,
 * because they read the API level only once.
 */
function start(apiLevel: number) {
  Object.assign(phone, { apiLevel, hasBluetooth: false, hasLocation: false });
  phone.granted.clear();
  globalThis.fetch = async () => new Response();
  jest.resetModules();
  jest.doMock('@/platform/deviceInfo', () => ({ deviceInfo: { apiLevel } }));
  // Keeps `firstScreen` pending, so that no deferred job runs in this test.
  jest.doMock('@/platform/firstScreen', () => ({
    firstScreen: new Promise(() => {}),
    afterFirstScreen() {},
  }));
  require('react-native').Platform.OS = 'android';
  const react: typeof import('react') = require('react');
  const query: typeof import('@tanstack/react-query') = require('@tanstack/react-query');
  const library: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  const { useKeyConditions }: typeof import('./conditions') = require('./conditions');
  const { usePermissions }: typeof import('@/domains/device') = require('@/domains/device');
  // The query client would start a timer that keeps Jest running. An endless cache time prevents
  // this.
  const client = new query.QueryClient({
    defaultOptions: { queries: { gcTime: Number.POSITIVE_INFINITY } },
  });
  const wrapper = (props: object) =>
    react.createElement(query.QueryClientProvider, { client, ...props });
  stop = library.cleanup;
  const booking = { status: 'ARRIVED' } as ReservationRecord;
  return {
    act: library.act,
    rendered: library.renderHook(
      () => ({ key: useKeyConditions(booking, true), rights: usePermissions() }),
      { wrapper },
    ),
  };
}

test.each([
  ['11', 30, ['enable-bluetooth', 'permissions-location', 'enable-location']],
  ['12', 31, ['permissions-bluetooth', 'enable-bluetooth']],
  ['14', 34, ['permissions-bluetooth', 'enable-bluetooth']],
])(
  'on Android %s, the phone finds doors after the guest has met all conditions on the key screen',
  async (_, apiLevel, rows) => {
    const { act, rendered } = start(apiLevel);
    const { result } = await rendered;
    const look = () => act(async () => result.current.key.check());
    await look();
    const pressed = [];
    for (const _ of rows) {
      const [row] = result.current.key.conditions;
      pressed.push(row?.id);
      await act(async () => row?.onPress?.());
      await look();
    }
    expect(pressed).toEqual(rows);
    expect(result.current.key.conditionsMet).toBe(true);
    expect(phone.findsDoors()).toBe(true);
  },
);

test.each([
  // Android 9 has no separate permission for the location in the background, so the first prompt
  // already grants "always".
  ['9', 'always', 28],
  ['14', 'whenInUse', 34],
])(
  'on Android %s, the first location prompt grants the permission "%s"',
  async (_, level, apiLevel) => {
    const { act, rendered } = start(apiLevel);
    const { result } = await rendered;
    const { requestLocationPermissions, getLocationPermissions } = result.current.rights;
    await act(() => requestLocationPermissions('always'));
    expect(await getLocationPermissions()).toBe(level);
  },
);

test('checks the phone’s settings every few seconds, but only while the key screen is open', async () => {
  jest.useFakeTimers();
  const ask = jest.spyOn(phone.modules['react-native-ble-manager'], 'checkState');
  const { act, rendered } = start(34);
  const { unmount } = await rendered;
  const asksIn = async (seconds: number) => {
    ask.mockClear();
    await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
    return ask.mock.calls.length;
  };
  expect(await asksIn(11)).toBe(3);
  await unmount();
  expect(await asksIn(60)).toBe(0);
  jest.useRealTimers();
});
