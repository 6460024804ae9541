/** Packages that come as modern JavaScript, which has to be translated first like the app's own. */
const MODERN_PACKAGES =
  'react-native|@react-native|@react-navigation|expo|@expo|react-redux|immer|@noble'

/** The tests of single modules. The journeys through the whole app have a run of their own, in `e2e`. */
module.exports = {
  // A test waits for what it needs, also on a busy machine; one that hangs still ends.
  testTimeout: 60_000,
  projects: [
    {
      displayName: 'app',
      preset: 'jest-expo',
      moduleNameMapper: {
        // Its native form asks for a second JavaScript runtime, which a test does not have.
        '/installUIRuntimeBindings$':
          '<rootDir>/node_modules/react-native-gesture-handler/src/handlers/gestures/installUIRuntimeBindings.web.ts',
      },
      resolver: 'react-native-reanimated/jest/resolver',
      setupFiles: ['react-native-gesture-handler/jestSetup'],
      setupFilesAfterEnv: ['<rootDir>/src/test/deviceDoubles.ts'],
      testMatch: ['<rootDir>/src/**/*.test.{ts,tsx}'],
      transformIgnorePatterns: [`/node_modules/(?!${MODERN_PACKAGES})`],
    },
    {
      displayName: 'server',
      testEnvironment: 'node',
      moduleNameMapper: { '^@/(.*)$': '<rootDir>/src/$1' },
      testMatch: ['<rootDir>/server/**/*.test.ts'],
    },
  ],
}
