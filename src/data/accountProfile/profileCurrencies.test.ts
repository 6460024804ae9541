test.each([
  ['JPY', 'vi', 'JPY'],
  ['VES', 'en', 'USD'],
  [undefined, 'en', 'USD'],
  [undefined, 'vi', 'VND'],
])(
  'on a device whose currency is %s and in the language %s a new profile counts in %s',
  (deviceCode, language, mainCode) => {
    jest.isolateModules(() => {
      jest.doMock('@/core/platform/deviceLocale', () => ({
        getDeviceCurrencies: () => [deviceCode],
      }))
      require('@/core/translation/TranslateService').default.apply(language)
      const { startCurrencies } = require('./profileCurrencies')
      expect(startCurrencies()[0]).toEqual({ code: mainCode, type: 'DEFAULT' })
    })
  },
)
