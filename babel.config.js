/**
 * React's compiler remembers what a call gave for as long as its arguments stay the same. What the
 * clock says and how dates are written changes without them, so files that ask either are left out.
 */
const askTheClock = ({ types }) => ({
  visitor: {
    Program({ node }) {
      const asks = node.body.some(
        statement =>
          types.isImportDeclaration(statement) &&
          /\b(core\/clock|i18n\/dates)\b/.test(statement.source.value),
      );
      if (asks) node.directives.push(types.directive(types.directiveLiteral('use no memo')));
    },
  },
});

/**
 * A domain's face names all that others may use, and whoever imports one of it would load it all. In
 * a build each name has an address of its own, which `metro.config.js` leads past the face.
 */
const pastTheFace = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, specifiers, importKind } = path.node;
      if (importKind === 'type' || !/^@\/domains\/\w+$/.test(source.value)) return;
      path.replaceWithMultiple(
        specifiers
          .filter(specifier => specifier.importKind !== 'type')
          .map(specifier =>
            types.importDeclaration(
              [specifier],
              types.stringLiteral(`${source.value}#${specifier.imported.name}`),
            ),
          ),
      );
    },
  },
});

module.exports = api => {
  const platform = api.caller(caller => caller?.platform);
  const isBuild = api.caller(caller => caller?.isDev === false);
  api.cache.using(() => `${platform} ${isBuild}`);
  if (platform !== 'web') return { presets: ['babel-preset-expo'], plugins: [askTheClock] };
  // The browser runs worklets as plain functions: their source text for the UI thread stays out.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [
      askTheClock,
      ...(isBuild ? [pastTheFace] : []),
      ['react-native-worklets/plugin', { omitNativeOnlyData: true }],
    ],
  };
};
