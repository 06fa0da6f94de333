const { passWithNoTests, ...expo } = require('jest-expo/jest-preset');

// Rules about days must hold wherever the phone is: the full run repeats them far east and far west.
process.env.TZ ??= 'Europe/Amsterdam';

const alias = { '^@/(.*)$': '<rootDir>/src/$1' };
const ignored = ['/node_modules/', '/dist/', '/android/', '/ios/'];

/** Rules, the sandbox and the scripts: plain Node, no React Native. */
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

/** Whatever draws, or touches the device: React Native with its native half played by mocks. */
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
  // Only catches what hangs: a busy machine takes its time.
  testTimeout: 120_000,
  // Each file leaves something behind, and where there are few processors one worker runs many of them.
  workerIdleMemoryLimit: '1GB',
  cacheDirectory: 'node_modules/.cache/jest',
};
