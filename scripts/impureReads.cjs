/** What answers otherwise from one moment to the next, though nobody passes it anything else. */
const impure = {
  remoteConfig: /^get/,
  storage: /^get$/,
  TokenManager: /^(get|has|is)/,
};
const drawing = /^(use)?[A-Z]/;

const enclosing = node => {
  let { parent } = node;
  while (parent && !/Function/.test(parent.type)) parent = parent.parent;
  return parent;
};

/** React's compiler remembers what such a call gave while drawing, and shows it for ever. */
module.exports = {
  meta: {
    type: 'problem',
    messages: {
      frozen:
        'React’s compiler would remember this answer. Ask in useState(() => …), an effect or a handler, or subscribe to it in a hook.',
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
