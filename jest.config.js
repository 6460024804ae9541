/** Packages that are published as modern JavaScript, which Jest has to transpile. */
const UNTRANSPILED_PACKAGES =
  'react-native|@react-native|@react-navigation|expo|@expo|react-redux|immer|@noble'

/** The unit tests. The end-to-end tests in `e2e` run separately. */
module.exports = {
  // A long timeout, because tests are slow on a busy machine. It only ends tests that hang.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      moduleNameMapper: {
        // The native version needs a second JavaScript runtime, which tests do not have.
        '/installUIRuntimeBindings$':
          '<rootDir>/node_modules/react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings.web.ts',
      },
      resolver: 'react-native-reanimated/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/src/test/deviceDoubles.ts'],
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [`/node_modules/(?!${UNTRANSPILED_PACKAGES})`],
    },
    {
      displayName: 'server',
      testEnvironment: 'node',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      testMatch: ['<rootDir>/server/**/*.test.ts'],
    },
  ],
}
