module.exports = {
  rootDir: '..',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/e2e/**/*.test.ts'],
  // A busy machine may take its time; a walk that hangs still ends.
  testTimeout: 180_000,
}
