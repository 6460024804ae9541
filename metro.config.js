const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Runs each module when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } })

// Files shared with the server import each other as `./name.ts`, because Node requires the extension. Metro
// only looks for `name.web.ts` if the import has no extension.
config.resolver.resolveRequest = (context, name, platform) =>
  context.resolveRequest(context, name.replace(/^(\.\/\w+)\.ts$/, '$1'), platform)

module.exports = config
