const forBrowser = {
  presets: [
    // Worklets carry a copy of their source for a phone's second engine, which no browser has.
    () => ({ plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]] }),
    ['babel-preset-expo', { reanimated: false }],
  ],
}
const forPhone = { presets: ['babel-preset-expo'] }

module.exports = (api) =>
  api.caller((caller) => caller?.platform) === 'web' ? forBrowser : forPhone
