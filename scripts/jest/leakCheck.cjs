const netInfo = require('@react-native-community/netinfo');
const { AppState, BackHandler, Dimensions, Keyboard, Linking } = require('react-native');

/** Running listeners and intervals, with the stack trace and the test where they started. */
const begun = new Map();
const began = (key, name) =>
  begun.set(key, { error: new Error(name), test: expect.getState().currentTestName });

function watch(owner, name) {
  const begin = owner[name].bind(owner);
  owner[name] = (...request) => {
    const made = begin(...request);
    const isFunction = typeof made === 'function';
    const key = {};
    began(key, name);
    const end = () => {
      begun.delete(key);
      if (isFunction) made();
      else made.remove();
    };
    return isFunction ? end : { remove: end };
  };
}
for (const owner of [AppState, BackHandler, Dimensions, Linking, netInfo]) {
  watch(owner, 'addEventListener');
}
watch(Keyboard, 'addListener');

const { setInterval, clearInterval } = globalThis;
globalThis.setInterval = (...request) => {
  const timer = setInterval(...request);
  began(timer, 'setInterval');
  return timer;
};
globalThis.clearInterval = timer => {
  begun.delete(timer);
  clearInterval(timer);
};

/** Fails if a component has left a listener or an interval running. */
afterAll(() => {
  const isOurs = line => /\/src\/(?!.*\.test\.)/.test(line) && !line.includes('node_modules');
  const left = [...begun.values()].flatMap(({ error, test }) => {
    const place = error.stack.split('\n').find(isOurs);
    return place ? [`${error.message}${place} in "${test}"`] : [];
  });
  expect(left).toEqual([]);
});
