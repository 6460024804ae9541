const { dirname } = require('node:path')
const resolveForTests = require('react-native-reanimated/jest/resolver')
const config = require('../metro.config')

/**
 * The configuration of a release, except for animations. On a phone, these run in a second JavaScript engine,
 * which this test does not have. Their library has a version for tests that runs in the same engine.
 */
module.exports = {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest(context, name, platform) {
      const resolve = config.resolver.resolveRequest ?? context.resolveRequest
      return resolveForTests(name, {
        basedir: dirname(context.originModulePath),
        extensions: ['native'],
        defaultResolver: (_, { extensions }) =>
          resolve({ ...context, preferNativePlatform: extensions.length > 0 }, name, platform),
      })
    },
  },
}
