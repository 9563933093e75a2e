// Under CI the app logs to the console; tests read the logs where they go on a phone.
delete process.env.CI;

const preset = require('jest-expo/android/jest-preset');

const aliases = {
  '\\.md$': '<rootDir>/scripts/empty-module.js',
  // The router loads these components for a toolbar that the app never shows.
  '^@expo/ui/jetpack-compose$': '<rootDir>/scripts/empty-module.js',
  '^@qvo/(.*)$': '<rootDir>/src/qvo/$1',
  '^@varno/analytics$': '<rootDir>/packages/analytics/src/index.ts',
  '^@varno/analytics/(.*)$': '<rootDir>/packages/analytics/src/$1',
};

/** Packages that ship code Node cannot run as it is. */
const untranspiled = [
  'singular-react-native',
  '@datadog',
  '@launchdarkly',
  '@amplitude',
  '@stripe',
  '@braze',
  '@iterable',
  'sonner-native',
  'lottie-react-native',
].join('|');

const shared = { preset: 'jest-expo/android', modulePathIgnorePatterns: ['<rootDir>/.cache/'] };

/** @type {import('jest').Config} */
module.exports = {
  // Only stops a test that hangs, before `npm test` stops the run for its silence.
  testTimeout: 15 * 60_000,
  reporters: ['default', '<rootDir>/jest/failureReporter.js'],
  // Seven workers of this size fit into 23 GB, next to the backend. A restart costs seconds.
  workerIdleMemoryLimit: '2GB',
  testSequencer: '<rootDir>/jest/sequencer.js',
  projects: [
    {
      ...shared,
      displayName: 'app',
      testMatch: ['**/*.test.{ts,tsx}'],
      testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
      moduleNameMapper: {
        '^@qvo/services/identity/identity$': '<rootDir>/src/qvo/testing/identity',
        // Outside services answer from their local stand-ins, as they do in the browser.
        '^@qvo/services/([^/]+)/\\1$': '<rootDir>/src/qvo/services/$1/$1.web',
        ...aliases,
      },
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
    },
    {
      // The app as the phone composes it: real adapters and SDKs over faked native modules.
      ...shared,
      displayName: 'phone',
      testMatch: ['<rootDir>/e2e/phone/*.test.tsx'],
      moduleNameMapper: aliases,
      transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
        pattern.replace('(?!(', `(?!(${untranspiled}|`),
      ),
      setupFilesAfterEnv: ['<rootDir>/jest.setup.ts', '<rootDir>/e2e/phone/nativeModules.ts'],
    },
  ],
};
