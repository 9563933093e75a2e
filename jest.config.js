// Under CI the app writes its log lines to the console; tests read where they go on a phone.
delete process.env.CI;

/** @type {import('jest').Config} */
module.exports = {
  preset: 'jest-expo/android',
  testMatch: ['**/*.test.{ts,tsx}'],
  testPathIgnorePatterns: ['/node_modules/', '/e2e/'],
  moduleNameMapper: {
    '^@qvo/services/identity/identity$': '<rootDir>/src/qvo/testing/identity',
    // Outside services answer from their local stand-ins in tests, as they do in the browser.
    '^@qvo/services/([^/]+)/\\1$': '<rootDir>/src/qvo/services/$1/$1.web',
    '^@qvo/(.*)$': '<rootDir>/src/qvo/$1',
    '^@varno/analytics$': '<rootDir>/packages/analytics/src/index.ts',
    '^@varno/analytics/(.*)$': '<rootDir>/packages/analytics/src/$1',
  },
  // Only stops a test that hangs; a busy machine must not fail one.
  testTimeout: 180_000,
  setupFilesAfterEnv: ['<rootDir>/jest.setup.ts'],
};
