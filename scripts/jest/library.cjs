require('react-native-reanimated').setUpTests();

// Only catches what never comes: a busy machine takes its time.
require('@testing-library/react-native').configure({ asyncUtilTimeout: 30_000 });

/**
 * What listens to the phone ends with what was drawn, or it answers for screens that have gone. The library's own
 * clean-up runs before this.
 */
const { AppState, BackHandler, Keyboard, Linking } = require('react-native');
const listening = new Set();
for (const [name, source, listen] of [
  ['AppState', AppState, 'addEventListener'],
  ['BackHandler', BackHandler, 'addEventListener'],
  ['Linking', Linking, 'addEventListener'],
  ['Keyboard', Keyboard, 'addListener'],
]) {
  const add = source[listen].bind(source);
  source[listen] = (...given) => {
    const subscription = add(...given);
    const heard = new Error(`${name} is still listened to for "${given[0]}"`);
    listening.add(heard);
    return {
      ...subscription,
      remove() {
        listening.delete(heard);
        subscription?.remove?.();
      },
    };
  };
}
afterEach(() => {
  const all = [...listening];
  listening.clear();
  if (all.length > 0) throw new AggregateError(all, all.map(({ message }) => message).join('\n'));
});
