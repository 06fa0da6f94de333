/** Replaces `import.meta.dirname` and `import.meta.filename`, because Jest runs ES modules as CommonJS. */
const ownPlace = ({ types }) => ({
  visitor: {
    MetaProperty({ parentPath }) {
      const names = { dirname: '__dirname', filename: '__filename' };
      const name = parentPath.isMemberExpression() && names[parentPath.node.property.name];
      if (name) parentPath.replaceWith(types.identifier(name));
    },
  },
});

module.exports = {
  presets: ['@babel/preset-typescript'],
  plugins: [
    ownPlace,
    '@babel/plugin-transform-dynamic-import',
    '@babel/plugin-transform-modules-commonjs',
  ],
};
