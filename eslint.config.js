const parser = require('@typescript-eslint/parser');
const hooks = require('eslint-plugin-react-hooks');
const impureReads = require('./scripts/impureReads.cjs');
const plausibleDurations = require('./scripts/plausibleDurations.cjs');

/**
 * Checks only the rules that React's compiler relies on, and two rules of this project. Biome
 * checks the rest.
 */
module.exports = [
  { ignores: ['**/*.d.ts', '**/*.test.tsx'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    languageOptions: { parser },
    plugins: {
      'react-hooks': hooks,
      house: { rules: { 'impure-reads': impureReads, 'plausible-durations': plausibleDurations } },
    },
    rules: {
      ...hooks.configs.flat['recommended-latest'].rules,
      'house/impure-reads': 'error',
      'house/plausible-durations': 'error',
      'react-hooks/exhaustive-deps': 'error',
    },
  },
];
