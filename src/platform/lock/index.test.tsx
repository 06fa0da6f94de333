/*
 * Loads the native lock afresh for each operating system and checks which calls reach the mocked
 * SDK module. `load` puts the module into `NativeModules` and requires the implementation in its
 * own module registry, since that code reads the platform and the module once, while it loads.
 */
import { DeviceEventEmitter, NativeModules } from 'react-native';
import type { Lock } from './types';

const kit = {
  initialize: jest.fn(async () => {}),
  suppressApplePay: jest.fn(async () => 'done'),
  getSuppressionStatus: jest.fn(async () => false),
  openDoor: jest.fn(async () => {}),
  addListener: jest.fn(),
  removeListeners: jest.fn(),
};

/**
 * Loads the lock’s native implementation for the given operating system. `module` is the mocked
 * native module.
 */
function load(system: 'ios' | 'android', module: object | undefined): Lock {
  NativeModules.RNSaltoKS = module;
  let lock: Lock | undefined;
  // `isolateModules` runs its callback at once, so `lock` is set before `load` returns. `doMock`
  // isn’t hoisted and can therefore use `system`.
  jest.isolateModules(() => {
    jest.doMock('react-native', () => ({ ...rn, NativeModules, Platform: { OS: system } }));
    lock = require('.').lock;
  });
  return lock as Lock;
}
const rn = {
  DeviceEventEmitter,
  NativeEventEmitter: jest.requireActual('react-native').NativeEventEmitter,
};

beforeEach(() => jest.clearAllMocks());

test('on Android, doesn’t call the functions that only the iOS module has', async () => {
  const lock = load('android', kit);
  await lock.initialize();
  expect(await lock.suppressApplePay()).toBe(true);
  expect(await lock.getSuppressionStatus()).toBe(true);
  expect(kit.initialize).not.toHaveBeenCalled();

  const iphone = load('ios', kit);
  expect(await iphone.suppressApplePay()).toBe('done');
  expect(await iphone.getSuppressionStatus()).toBe(false);
});

test.each(['ios', 'android'] as const)(
  'on %s, the listener receives the events of an attempt to open a door',
  system => {
    const lock = load(system, kit);
    const hear = jest.fn();
    // Emits on the device emitter for both systems, because `NativeEventEmitter` passes on the
    // same events. The second call comes after the listeners are removed, so `hear` gets one
    // event.
    const say = () => DeviceEventEmitter.emit('openDoorEvent', { eventName: 'openDoorEventFound' });
    lock.listenForDoorEvents(hear);
    say();
    lock.stopListeningForDoorEvents();
    say();
    expect(hear.mock.calls).toEqual([[{ eventName: 'openDoorEventFound' }]]);
  },
);

test('reports that there is no mobile key in a build without the lock SDK', async () => {
  const lock = load('android', undefined);
  expect(await lock.hasMobileKey(null)).toBe(false);
  // `needKit` throws inside an async function, so the caller gets a rejected promise.
  await expect(lock.openDoor('', '', '', null)).rejects.toThrow('not available');
});
