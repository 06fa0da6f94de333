import manager from 'react-native-ble-manager';
import { bluetooth } from '.';

type Listener = (told: { state: string }) => void;

/** An iPhone's half knows nothing until it was started, and then tells the state by itself. */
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

test('an iPhone with Bluetooth off says so at the first question', async () => {
  expect(await bluetooth.getState()).toBe('PoweredOff');
  // The guest turns it on, and keeps this app from it.
  Object.assign(manager, { state: 'unauthorized' });
  expect(await bluetooth.getState()).toBe('Unauthorized');
});
