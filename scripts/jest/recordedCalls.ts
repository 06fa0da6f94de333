type Members = Record<string, unknown>;

let asked: unknown[][] = [];

/** What was asked of the phone's libraries since the last look: each function's name, and with what. */
export function takeRecordedCalls() {
  const taken = asked;
  asked = [];
  return taken;
}

/**
 * A native library that notes what is asked of it. It answers with what is given here, and else with
 * nothing. Its constants are their own names, as "Accuracy.High".
 */
export const recordCalls = (answers: object = {}): Members =>
  new Proxy(answers as Members, {
    get(members, name) {
      // Whoever waits for it or compares it would take these for its own.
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
