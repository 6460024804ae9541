const webConfig = {
  presets: [
    // Omits the source code that worklets include for a phone's UI thread. Browsers do not need it.
    () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] }),
    ['babel-preset-expo', { reanimated: false }],
  ],
}
const nativeConfig = { presets: ['babel-preset-expo'] }

module.exports = (api) =>
  api.caller((caller) => caller?.platform) === 'web' ? webConfig : nativeConfig
