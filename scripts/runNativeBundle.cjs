/**
 * Starts a JavaScript bundle for phones in Node, with mocked native modules. Fails if the app shows
 * no first screen, hides the splash image too early, or misses a geofence event.
 *   node scripts/runNativeBundle.cjs <bundle.js> <android|ios> <app.config>
 */
const { readFileSync } = require('node:fs');
const { createContext, runInContext } = require('node:vm');

const [bundle, os, appConfig] = process.argv.slice(2);
/** Timeout for the first screen, in milliseconds. */
const START_TIMEOUT_MS = 20_000;

function end(problem) {
  if (problem) console.error(`${os}: ${problem}`);
  process.exit(problem ? 1 : 0);
}
const fail = error => end(`does not start: ${error?.stack ?? error}`);
process.on('uncaughtException', fail).on('unhandledRejection', fail);

/** Names of the native functions that the app has called. */
const calls = new Set();

/**
 * Mocks a native module. Functions that aren't in `members` return nothing. If their name starts
 * with "create", they return an empty object.
 */
const play = (members = {}) =>
  new Proxy(members, {
    has: () => true,
    get(target, name) {
      if (typeof name === 'symbol' || name === 'then') return target[name];
      target[name] ??= () => {
        calls.add(name);
        return name.startsWith('create') ? {} : undefined;
      };
      return target[name];
    },
  });

const size = { width: 390, height: 844, scale: 3, fontScale: 1 };
const constants = {
  PlatformConstants: { osVersion: '18.0', Version: 34, interfaceIdiom: 'phone' },
  DeviceInfo: {
    Dimensions:
      os === 'ios'
        ? { window: size, screen: size }
        : { windowPhysicalPixels: size, screenPhysicalPixels: size },
  },
  NativeRNFBTurboApp: {
    NATIVE_FIREBASE_APPS: [{ appConfig: { name: '[DEFAULT]' }, options: {} }],
  },
  SourceCode: { scriptURL: 'file:///main.jsbundle' },
};
const modules = {
  NativeMicrotasksCxx: { queueMicrotask },
  // This function must be listed here, because the messaging SDK only finds functions that exist
  // when it loads the module. `play` adds other functions later, at their first use.
  NativeRNFBTurboMessaging: { signalBackgroundMessageHandlerSet() {} },
  Appearance: { getColorScheme: () => 'light' },
  [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: { getInitialURL: async () => null },
  RNCNetInfo: { getCurrentState: async () => ({ type: 'none', isConnected: false }) },
  RNKeychainManager: { getInternetCredentialsForServer: async () => false },
  PlatformLocalStorage: { getAllKeys: done => done(null, []), clear: done => done(null) },
  WorkletsModule: { installTurboModule: () => install('__workletsModuleProxy') },
  ReanimatedModule: { installTurboModule: () => install('__reanimatedModuleProxy') },
};
const { settings } = JSON.parse(readFileSync(appConfig, 'utf8')).extra;
/**
 * Native modules that are missing in this build: Firebase if it isn't configured, the vendors' SDKs
 * for locks and surveys, which aren't part of this repository, and optional modules of Expo.
 */
const absent = [
  ...(settings.FIREBASE_ANDROID_FILE ? [] : ['NativeRNFBTurboApp']),
  ...['RNSaltoKS', 'SurvicateBindings'],
  ...['ExpoGo', 'ExpoUpdates', 'ExpoObserve', 'EXDevLauncher'],
];
function moduleOf(name) {
  if (typeof name === 'symbol' || absent.includes(name)) return null;
  modules[name] = play({
    getConstants: () => constants[name] ?? {},
    ...constants[name],
    ...modules[name],
  });
  return modules[name];
}

/**
 * Sends a geofence event to the app. Undefined until the app listens for these events. The app must
 * listen before it shows a screen, because the phone can start it in the background when the guest
 * enters a geofence.
 */
let enterGeofence;

const expoModules = {
  ExpoTaskManager: {
    addListener(_event, listener) {
      enterGeofence = listener;
      return { remove() {} };
    },
  },
  ExponentConstants: { manifest: readFileSync(appConfig, 'utf8'), executionEnvironment: 'bare' },
  ExpoLocalization: { getLocales: () => [{ languageTag: 'nl-NL' }], getCalendars: () => [] },
  ExpoDevice: { deviceType: 1, osVersion: '14', platformApiLevel: 34 },
};

function moduleOfExpo(name) {
  if (typeof name === 'symbol' || absent.includes(name)) return undefined;
  expoModules[name] ??= {};
  return new Proxy(play(expoModules[name]), {
    has: () => true,
    // Returns a class for a name such as `VideoPlayer`, because Expo's packages extend or change
    // such native classes while they load.
    get: (module, member) => (/^[A-Z]/.test(String(member)) ? Shared : module[member]),
  });
}

class Emitter {
  addListener = () => ({ remove() {} });
  removeAllListeners() {}
  removeListener() {}
}
class Shared extends Emitter {
  validatePath() {}
}

const entries = new Map();
const store = {
  set: (key, value) => void entries.set(key, value),
  getString: key => entries.get(key),
  remove: key => entries.delete(key),
  getAllKeys: () => [...entries.keys()],
};

let send;
let screen = [];
const heard = new Set();
/**
 * Reports the size of a new view and the safe area to the app, as a phone does after the first
 * layout.
 */
function sendLayout(view) {
  if (!heard.has(view.tag)) {
    heard.add(view.tag);
    const frame = { x: 0, y: 0, ...size };
    if (view.props.onLayout) send(view.handle, 'topLayout', { layout: frame });
    if (view.name === 'RNCSafeAreaProvider') {
      const insets = { top: 47, bottom: 34, left: 0, right: 0 };
      send(view.handle, 'topInsetsChange', { insets, frame });
    }
  }
  view.children.forEach(sendLayout);
}
const textOf = view => (view.props.text ?? '') + view.children.map(textOf).join('');

const views = play({
  createNode: (tag, name, _root, props, handle) => ({ tag, name, props, handle, children: [] }),
  cloneNodeWithNewChildren: (view, children = []) => ({ ...view, children }),
  cloneNodeWithNewProps: (view, props) => ({ ...view, props: { ...view.props, ...props } }),
  cloneNodeWithNewChildrenAndProps: (view, children, props) => ({
    ...view,
    children,
    props: { ...view.props, ...props },
  }),
  appendChild: (view, child) => void view.children.push(child),
  createChildSet: () => [],
  appendChildToSet: (set, child) => void set.push(child),
  registerEventHandler(handler) {
    send = handler;
  },
  completeRoot(_root, set) {
    if (set.length > 0 && !calls.has('preventAutoHideAsync')) {
      end('the splash image can disappear before the first screen');
    }
    screen = set;
    setTimeout(() => screen.forEach(sendLayout));
  },
});

const started = Date.now();
const now = () => Date.now() - started;
const scheduler = play({
  unstable_now: now,
  unstable_shouldYield: () => false,
  unstable_scheduleCallback(_priority, callback) {
    const task = { callback };
    const run = () => {
      const rest = task.callback?.(false);
      if (typeof rest !== 'function') return;
      task.callback = rest;
      setTimeout(run);
    };
    setTimeout(run);
    return task;
  },
  unstable_cancelCallback(task) {
    task.callback = null;
  },
});

const callable = {};
const phone = createContext({
  ...{ setTimeout, clearTimeout, setInterval, clearInterval, setImmediate, clearImmediate },
  ...{ queueMicrotask, atob, btoa, TextEncoder, TextDecoder },
  requestAnimationFrame: callback => setTimeout(callback, 16, now()),
  cancelAnimationFrame: clearTimeout,
  performance: { now },
  nativePerformanceNow: now,
  nativeLoggingHook() {},
  RN$Bridgeless: true,
  RN$handleException: fail,
  RN$registerCallableModule(name, factory) {
    callable[name] = factory;
  },
  __turboModuleProxy: moduleOf,
  nativeModuleProxy: new Proxy({}, { get: (_, name) => moduleOf(name) }),
  nativeFabricUIManager: views,
  nativeRuntimeScheduler: scheduler,
  expo: {
    ...{ EventEmitter: Emitter, NativeModule: Emitter, SharedObject: Shared, SharedRef: Shared },
    getViewConfig: () => null,
    modules: new Proxy({}, { has: () => true, get: (_, name) => moduleOfExpo(name) }),
  },
  NitroModulesProxy: play({
    version: require('react-native-nitro-modules/package.json').version,
    isHybridObject: () => false,
    box: value => ({ unbox: () => value }),
    createHybridObject: () => play({ createMMKV: () => store }),
  }),
});
runInContext('globalThis.global = globalThis', phone);
function install(name) {
  phone[name] = play();
  return true;
}

runInContext(readFileSync(bundle, 'utf8'), phone);
// Orlimont doesn't check guests in by their location, so it listens for no geofences.
if (Boolean(enterGeofence) !== (settings.APP_BRAND !== 'orlimont'))
  end('only Tovema has to listen for geofences');
enterGeofence?.({
  data: {},
  error: { message: 'simulated' },
  executionInfo: { eventId: '1', taskName: 'OnGeofenceEvent' },
});
callable.AppRegistry().runApplication('TovemaZovoZid', { rootTag: 1, initialProps: {} });

const since = Date.now();
setInterval(() => {
  if (calls.has('unregisterTaskAsync')) end('the task for geofence events is not defined');
  if (calls.has('hide') && screen.some(view => /\w/.test(textOf(view)))) end();
  if (Date.now() - since > START_TIMEOUT_MS) end('shows no first screen');
}, 100);
