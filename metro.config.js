const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// A module runs when something in it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// What the server shares names its neighbours with their ending, as Node wants it. Without it the bundler
// finds the browser's form of one, if there is any.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.replace(/^(\.\/\w+)\.ts$/, '$1'), platform)

module.exports = config
