/**
 * Methods whose result can change although their arguments stay the same. The keys are the names of
 * the objects that have these methods.
 */
const impure = {
  remoteConfig: /^get/,
  storage: /^get$/,
  TokenManager: /^(get|has|is)/,
};
/** Matches the names of components and hooks. */
const drawing = /^(use)?[A-Z]/;

const enclosing = node => {
  let { parent } = node;
  while (parent && !/Function/.test(parent.type)) parent = parent.parent;
  return parent;
};

/**
 * ESLint rule against calling the methods in `impure` while a component renders. React's compiler
 * would keep their first result.
 */
module.exports = {
  meta: {
    type: 'problem',
    messages: {
      frozen:
        'React’s compiler would keep the first result. Call this in useState(() => …), an effect or a handler, or subscribe to the value in a hook.',
    },
  },
  create: context => ({
    CallExpression(node) {
      const { object, property } = node.callee;
      if (!object || !Object.hasOwn(impure, object.name ?? '')) return;
      if (!impure[object.name].test(property.name)) return;
      let scope = enclosing(node);
      if (scope?.parent.callee?.name === 'useMemo') scope = enclosing(scope);
      const name = scope?.id?.name ?? scope?.parent.id?.name ?? '';
      if (drawing.test(name)) context.report({ node, messageId: 'frozen' });
    },
  }),
};
