type Members = Record<string, unknown>;

let asked: unknown[][] = [];

/**
 * Returns the calls of mocked libraries since this function was last called. Each call contains the
 * name of the function and its arguments.
 */
export function takeRecordedCalls() {
  const taken = asked;
  asked = [];
  return taken;
}

/**
 * Mocks a native library, and records the calls of its functions. Only the functions in `answers`
 * return something. The value of a constant such as `Accuracy.High` is the text "Accuracy.High".
 */
export const recordCalls = (answers: object = {}): Members =>
  new Proxy(answers as Members, {
    get(members, name) {
      // The mock must not have these members. Otherwise, `await` would treat it as a promise, and
      // Jest as a matcher.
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
