const parser = require('@typescript-eslint/parser');
const hooks = require('eslint-plugin-react-hooks');
const impureReads = require('./scripts/impureReads.cjs');
const plainWaits = require('./scripts/plainWaits.cjs');

/** Only what the React compiler counts on; everything else is biome's. */
module.exports = [
  { ignores: ['**/*.d.ts', '**/*.test.tsx'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    languageOptions: { parser },
    plugins: {
      'react-hooks': hooks,
      house: { rules: { 'impure-reads': impureReads, 'plain-waits': plainWaits } },
    },
    rules: {
      ...hooks.configs.flat['recommended-latest'].rules,
      'house/impure-reads': 'error',
      'house/plain-waits': 'error',
      'react-hooks/exhaustive-deps': 'error',
    },
  },
];
