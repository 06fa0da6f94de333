type Members = Record<string, unknown>;

let asked: unknown[][] = [];

/**
 * Returns the calls of mocked libraries since the last time: the name of each function and its
 * arguments.
 */
export function takeRecordedCalls() {
  const taken = asked;
  asked = [];
  return taken;
}

/**
 * Mocks a native library and records its calls. A function returns what the one in `answers`
 * returns, or nothing. A constant has its own name as its value, such as "Accuracy.High".
 */
export const recordCalls = (answers: object = {}): Members =>
  new Proxy(answers as Members, {
    get(members, name) {
      // Otherwise `await` would treat the mock as a promise, and Jest as a matcher.
      if (typeof name === 'symbol' || /^(then|asymmetricMatch)$/.test(name)) return undefined;
      if (name === '__esModule') return true;
      const known = members[name];
      if (known !== undefined && typeof known !== 'function') return known;
      if (!known && /^[A-Z]/.test(name)) {
        return new Proxy({}, { get: (_, constant) => `${name}.${String(constant)}` });
      }
      return (...given: unknown[]) => {
        asked.push([name, ...given.filter(value => typeof value !== 'function')]);
        return known?.(...given);
      };
    },
    set(_, name, value) {
      asked.push([`${String(name)} =`, value]);
      return true;
    },
  });
