const parser = require('@typescript-eslint/parser');
const hooks = require('eslint-plugin-react-hooks');
const impureReads = require('./scripts/impureReads.cjs');
const plausibleDurations = require('./scripts/plausibleDurations.cjs');

/** Only what the React compiler counts on; everything else is biome's. */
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
