// Checks which currency comes first in a new profile: the device's, or the language's if the
// device reports none or, as with 'VES', one that is not adopted.
test.each([
  ['JPY', 'vi', 'JPY'],
  ['VES', 'en', 'USD'],
  [undefined, 'en', 'USD'],
  [undefined, 'vi', 'VND'],
])(
  'with the device currency %s and the language %s, a new profile has the main currency %s',
  (deviceCode, language, mainCode) => {
    // Each row gets fresh module copies, so the mock must be registered before the first
    // `require`. The language is set on the same TranslateService copy that `profileCurrencies`
    // then loads.
    jest.isolateModules(() => {
      jest.doMock('@/core/platform/deviceLocale', () => ({
        getDeviceCurrencies: () => [deviceCode],
      }))
      require('@/core/translation/TranslateService').default.apply(language)
      const { getNewProfileCurrencies } = require('./profileCurrencies')
      expect(getNewProfileCurrencies()[0]).toEqual({ code: mainCode, type: 'DEFAULT' })
    })
  },
)
