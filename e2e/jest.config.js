module.exports = {
  rootDir: '..',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  // Long enough for a busy machine, but a journey that hangs still fails.
  testTimeout: 180_000,
}
