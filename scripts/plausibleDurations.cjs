/** The place of the wait among what is passed to these, in milliseconds. */
const waits = { setTimeout: 1, setInterval: 1, withTimeout: 0, until: 1 };
/** Query options that hold one. */
const options = /^(staleTime|retryDelay|refetchInterval)$/;

/** What a guest notices, and what nobody sits out. */
const SHORTEST = 50;
const LONGEST = 60_000;
/** Queries are in less of a hurry. */
const QUERY_SHORTEST = 1000;
const QUERY_LONGEST = 600_000;
/** What holds until a moment holds while somebody fetches an e-mail, and not for weeks. */
const HOLDS_SHORTEST = 300_000;
const HOLDS_LONGEST = 172_800_000;

/** The numbers that a wait is made of, also those that have a name in the same file. */
function* numbersIn(node, scope) {
  if (node?.type === 'Literal' && typeof node.value === 'number') yield node.value;
  if (node?.type === 'ConditionalExpression') {
    yield* numbersIn(node.consequent, scope);
    yield* numbersIn(node.alternate, scope);
  }
  if (node?.type === 'ArrowFunctionExpression') yield* numbersIn(node.body, scope);
  if (node?.type === 'LogicalExpression') yield* numbersIn(node.right, scope);
  // "Three times as long" is no wait by itself.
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

/** Seconds that are taken for milliseconds, or the other way round, look right until somebody waits for them. */
module.exports = {
  meta: {
    type: 'problem',
    messages: { odd: '{{ wait }} ms is no wait for a guest. Is the unit right?' },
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
