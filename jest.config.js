const aliases = { '^@/(.*)$': '<rootDir>/src/$1' }

/** Plain Node, for what runs outside the app: the local server and the journeys in a browser. */
const node = {
  testEnvironment: 'node',
  transform: { '\\.[jt]sx?$': 'babel-jest' },
  moduleNameMapper: aliases,
}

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
      transformIgnorePatterns: [
        'node_modules/(?!(?:.pnpm/)?((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|@sentry/react-native|native-base|react-native-svg|@gorhom|@quidone|@shopify|react-redux|@reduxjs|immer|graphql-request|gql\\.tada|@0no-co|@noble)/?)',
      ],
    },
    { displayName: 'server', ...node, testMatch: ['<rootDir>/server/**/*.test.ts'] },
    { displayName: 'journeys', ...node, testMatch: ['<rootDir>/e2e/**/*.test.ts'] },
  ],
}
