module.exports = {
  rootDir: '..',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/phone/**/*.test.ts'],
  // Long enough for a busy machine, but a test that hangs still fails.
  testTimeout: 180_000,
}
