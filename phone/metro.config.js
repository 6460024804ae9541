const { dirname } = require('node:path')
const chooseForm = require('react-native-reanimated/jest/resolver')
const config = require('../metro.config')

/**
 * As for a release, but for the animations: on a phone they run in a second JavaScript engine, which
 * the walk does not have. Their library has a form for tests that runs beside the app.
 */
module.exports = {
  ...config,
  resolver: {
    ...config.resolver,
    resolveRequest(context, name, platform) {
      const resolve = config.resolver.resolveRequest ?? context.resolveRequest
      return chooseForm(name, {
        basedir: dirname(context.originModulePath),
        extensions: ['native'],
        defaultResolver: (_, { extensions }) =>
          resolve({ ...context, preferNativePlatform: extensions.length > 0 }, name, platform),
      })
    },
  },
}
