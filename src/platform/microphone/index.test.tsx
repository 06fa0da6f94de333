import { requireNativeModule } from 'expo';
import { listen } from './index';

jest.mock('expo', () => ({ requireNativeModule: jest.fn() }));
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => mockCalls.push('may play again'),
}));

const mockCalls: string[] = [];
let hear: (buffer: { data: ArrayBuffer }) => void;
let start: PromiseWithResolvers<void>;

beforeEach(() => {
  mockCalls.length = 0;
  start = Promise.withResolvers();
  const stream = {
    addListener(_: string, listener: typeof hear) {
      hear = listener;
      return { remove: () => mockCalls.push('remove') };
    },
    start: () => start.promise,
    stop: () => mockCalls.push('stop'),
    release: () => mockCalls.push('release'),
  };
  jest.mocked(requireNativeModule).mockReturnValue({ AudioStream: jest.fn(() => stream) });
});

test('passes the microphone’s 16-bit samples to the listener', () => {
  const onSamples = jest.fn();
  listen(onSamples);
  hear({ data: new Uint8Array([0, 1, 255, 255]).buffer });
  expect([...onSamples.mock.calls[0][0]]).toEqual([256, -1]);
});

test('closes the microphone when the caller stops listening before the microphone has opened', async () => {
  const stop = listen(() => {});
  stop();
  await Promise.resolve();
  expect(mockCalls).toEqual(['remove']);
  start.resolve();
  await new Promise(setImmediate);
  expect(mockCalls).toEqual(['remove', 'stop', 'release', 'may play again']);
});

test('doesn’t fail when another app uses the microphone', async () => {
  const stop = listen(() => {});
  start.reject(new Error('in use'));
  await new Promise(setImmediate);
  stop();
  await new Promise(setImmediate);
  expect(mockCalls).toContain('release');
});
