module.exports = {
  rootDir: '..',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/phone/**/*.test.ts'],
  // A busy machine may take its time; a walk that hangs still ends.
  testTimeout: 180_000,
}
