const { passWithNoTests, ...expo } = require('jest-expo/jest-preset');

// Time zone of the tests. `npm test` also runs them in Auckland and Los Angeles, because rules
// about days have to work everywhere.
process.env.TZ ??= 'Europe/Amsterdam';

const alias = { '^@/(.*)$': '<rootDir>/src/$1' };
const ignored = ['/node_modules/', '/dist/', '/android/', '/ios/'];

/** Tests of business rules, the sandbox and the scripts. They run in Node, without React Native. */
const logic = {
  displayName: 'logic',
  testMatch: ['<rootDir>/{src,sandbox,scripts}/**/*.test.ts'],
  testPathIgnorePatterns: ignored,
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  testEnvironment: 'node',
  setupFiles: ['<rootDir>/scripts/jest/platform.cjs', '<rootDir>/scripts/jest/minimumTimeout.cjs'],
  transform: { '\\.[jt]sx?$': ['babel-jest', { configFile: './scripts/jest/babel.cjs' }] },
  transformIgnorePatterns: ['/node_modules/(?!@noble/hashes/)'],
  moduleNameMapper: alias,
};

const source = '\\.[jt]sx?$';
const [loader, options] = expo.transform[source];

/** Tests of components and adapters. They run in React Native with mocked native modules. */
const ui = {
  ...expo,
  displayName: 'ui',
  testMatch: ['<rootDir>/src/**/*.test.tsx'],
  testPathIgnorePatterns: ignored,
  modulePathIgnorePatterns: ['<rootDir>/dist/'],
  transform: {
    ...expo.transform,
    [source]: [loader, { ...options, plugins: ['@babel/plugin-transform-dynamic-import'] }],
  },
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: [
    ...expo.setupFiles,
    'react-native-gesture-handler/jestSetup',
    '<rootDir>/scripts/jest/native.cjs',
    '<rootDir>/scripts/jest/minimumTimeout.cjs',
  ],
  setupFilesAfterEnv: [
    '<rootDir>/scripts/jest/library.cjs',
    '<rootDir>/scripts/jest/leakCheck.cjs',
  ],
  transformIgnorePatterns: expo.transformIgnorePatterns.map(pattern =>
    pattern.replace('(?!(', '(?!(lottie-react-native|@noble/hashes|'),
  ),
  moduleNameMapper: {
    ...expo.moduleNameMapper,
    ...alias,
    '/installUIRuntimeBindings$':
      '<rootDir>/node_modules/react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings.web.ts',
  },
};

module.exports = {
  projects: [logic, ui],
  passWithNoTests,
  // Timeout of a test, in milliseconds. It is long, because a busy computer can be slow.
  testTimeout: 120_000,
  // Restarts a test process that uses more memory than this, because Jest doesn't free all memory
  // after a test file.
  workerIdleMemoryLimit: '1GB',
  cacheDirectory: 'node_modules/.cache/jest',
};
