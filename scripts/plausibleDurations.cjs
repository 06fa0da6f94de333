/** Functions that take a duration in milliseconds, with the index of that argument. */
const waits = { setTimeout: 1, setInterval: 1, withTimeout: 0, until: 1 };
/** Matches the query options that contain a duration in milliseconds. */
const options = /^(staleTime|retryDelay|refetchInterval)$/;

/** Shortest and longest plausible duration of a timer, in milliseconds. */
const SHORTEST = 50;
const LONGEST = 60_000;
/** Shortest and longest plausible duration in a query option, in milliseconds. */
const QUERY_SHORTEST = 1000;
const QUERY_LONGEST = 600_000;
/**
 * Shortest and longest plausible duration in an expiry time such as `now() + DAY`, in milliseconds.
 */
const HOLDS_SHORTEST = 300_000;
const HOLDS_LONGEST = 172_800_000;

/**
 * Yields all numbers in the expression for a duration. If the expression contains the name of a
 * constant from the same file, yields the numbers in the constant's value.
 */
function* numbersIn(node, scope) {
  if (node?.type === 'Literal' && typeof node.value === 'number') yield node.value;
  if (node?.type === 'ConditionalExpression') {
    yield* numbersIn(node.consequent, scope);
    yield* numbersIn(node.alternate, scope);
  }
  if (node?.type === 'ArrowFunctionExpression') yield* numbersIn(node.body, scope);
  if (node?.type === 'LogicalExpression') yield* numbersIn(node.right, scope);
  // Skips a factor such as the 3 in `3 * DELAY_MS`, because it isn't a duration.
  if (node?.type === 'BinaryExpression') {
    for (const side of [node.left, node.right]) {
      if (side.type !== 'Literal') yield* numbersIn(side, scope);
    }
  }
  if (node?.type !== 'Identifier') return;
  let place = scope;
  while (place && !place.set.has(node.name)) place = place.upper;
  const [definition] = place?.set.get(node.name).defs ?? [];
  if (definition?.parent?.kind === 'const') yield* numbersIn(definition.node.init, place);
}

/**
 * ESLint rule that reports very short and very long durations, because they are probably in the
 * wrong unit.
 */
module.exports = {
  meta: {
    type: 'problem',
    messages: { odd: '{{ wait }} ms is an implausible duration. Is the unit right?' },
  },
  create(context) {
    const check = (node, shortest, longest) => {
      for (const wait of numbersIn(node, context.sourceCode.getScope(node))) {
        if (wait === 0 || (wait >= shortest && wait <= longest)) continue;
        context.report({ node, messageId: 'odd', data: { wait } });
      }
    };
    return {
      CallExpression({ callee, arguments: given }) {
        const wait = Object.hasOwn(waits, callee.name ?? '') && given[waits[callee.name]];
        if (wait) check(wait, SHORTEST, LONGEST);
      },
      "BinaryExpression[operator='+'][left.callee.name='now']"({ right }) {
        check(right, HOLDS_SHORTEST, HOLDS_LONGEST);
      },
      Property({ key, value }) {
        if (options.test(key.name)) check(value, QUERY_SHORTEST, QUERY_LONGEST);
      },
    };
  },
};
