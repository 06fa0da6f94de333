import manager from 'react-native-ble-manager';
import { bluetooth } from '.';

type Listener = (told: { state: string }) => void;

/**
 * Mocks the native module as it behaves on iOS. The Bluetooth state is unknown at first. After
 * `start`, an event reports it.
 */
function mockHalf() {
  const half = {
    state: 'unknown',
    tell: (() => {}) as Listener,
    async start() {
      setTimeout(() => {
        half.state = 'off';
        half.tell(half);
      }, 20);
    },
    checkState: async () => half.state,
    onDidUpdateState(listener: Listener) {
      half.tell = listener;
      return { remove() {} };
    },
  };
  return half;
}
jest.mock('react-native-ble-manager', () => ({ __esModule: true, default: mockHalf() }));

test('on iOS, the first call of `getState` already returns the Bluetooth state', async () => {
  expect(await bluetooth.getState()).toBe('PoweredOff');
  // The guest has turned on Bluetooth, but the app has no permission to use it.
  Object.assign(manager, { state: 'unauthorized' });
  expect(await bluetooth.getState()).toBe('Unauthorized');
});
