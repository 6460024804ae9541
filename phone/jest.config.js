module.exports = {
  rootDir: '..',
  testEnvironment: 'node',
  testMatch: ['<rootDir>/phone/**/*.test.ts'],
  testTimeout: 60_000,
}
