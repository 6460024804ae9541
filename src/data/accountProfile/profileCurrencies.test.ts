test.each([
  ['JPY', 'JPY'],
  ['VES', 'USD'],
  [undefined, 'USD'],
])('on a phone whose currency is %s a new profile counts in %s', (deviceCode, mainCode) => {
  jest.isolateModules(() => {
    jest.doMock('@/core/platform/deviceLocale', () => ({
      getDeviceCurrencies: () => [deviceCode],
    }))
    const { startCurrencies } = require('./profileCurrencies')
    expect(startCurrencies()[0]).toEqual({ code: mainCode, type: 'DEFAULT' })
  })
})
