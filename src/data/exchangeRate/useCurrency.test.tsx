/*
 * Tests how useCurrency formats and converts amounts and when it renders again, and how
 * useUpdateExchangeRates fills the device's rates. Rates are written with storeExchangeRates to
 * the database that the providers supply, and the hook's latest result is read afterwards. The
 * server client and the navigation reference are mocked, so the last test decides what a request
 * answers and when the listener is called.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { ExchangeRateCollection } from '@/core/database/collections/ExchangeRateCollection'
import { TransactionsCollection } from '@/core/database/collections/TransactionsCollection'
import { useRealm } from '@/core/database/RealmProvider'
import { navigationRef } from '@/core/navigation/navigationRef'
import { client } from '@/core/server/client'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { Providers } from '@/test/Providers'
import { createSampleLocalTransaction, createSampleProfile } from '@/test/samples'
import { storeExchangeRates } from './exchangeRates'
import { useCurrency } from './useCurrency'
import { useUpdateExchangeRates } from './useUpdateExchangeRates'

jest.mock('@/core/navigation/navigationRef')
jest.mock('@/core/server/client')

const onRender = jest.fn()

async function open() {
  const { result } = await renderHook(
    () => {
      // Counts renders of the hook, for the test about needless ones.
      onRender()
      return { realm: useRealm(), ...useCurrency() }
    },
    { wrapper: Providers },
  )
  // The result is null until the hook has rendered for the first time, which may be after
  // renderHook has returned.
  await waitFor(() => expect(result.current).not.toBeNull())
  return result
}

beforeEach(() => {
  // The language is shared by all tests, and the formatting test leaves it at Vietnamese.
  TranslateService.apply('en')
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('home', { currencies: [{ code: 'USD', type: 'DEFAULT' }] }),
    ]),
  )
  store.dispatch(setSelectedAccountProfileId('home'))
})

// Positive amounts are still written in full at 9,999,999 and shortened from 10,000,000, while
// -1,000,000 is already shortened. Decimals are rounded to two and left out when they come to
// zero, as with 1.001. Zero is shown, but a missing value gives an empty text.
test.each([
  [9_999_999, '9,999,999 $', '9.999.999 $'],
  [10_000_000, '10M $', '10Tr $'],
  [-1_000_000, '-1M $', '-1Tr $'],
  [1234.5, '1,234.50 $', '1.234,50 $'],
  [1.001, '1 $', '1 $'],
  [0, '0 $', '0 $'],
  [undefined, '', ''],
])('formats %s as "%s", and in Vietnamese as "%s"', async (value, en, vi) => {
  const result = await open()
  expect(result.current.formatCurrencyIncludeUnitAndSymbol({ value })).toBe(en)
  await act(async () => TranslateService.apply('vi'))
  // Reads the result again, because the formatter has to follow the new language without a new
  // screen.
  expect(result.current.formatCurrencyIncludeUnitAndSymbol({ value })).toBe(vi)
})

test('converts amounts as soon as the device has exchange rates', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const result = await open()
  const exchange = (amount: number, pair: string, isExchangeRate?: boolean) => {
    const [baseCurrency = '', targetCurrency = ''] = pair.split(' ')
    return result.current.exchangeCurrency({ baseCurrency, targetCurrency, amount, isExchangeRate })
  }
  expect(result.current.isExchangeRateReady).toBe(false)
  // -1 means that no conversion was possible. Without rates this holds even from a currency to
  // itself.
  expect(exchange(100, 'EUR EUR')).toBe(-1)

  const rates = [
    ['EUR', 2],
    ['USD', 3],
    ['XAU', 1],
  ] as const
  await act(() => storeExchangeRates(result.current.realm, new Map(rates)))
  expect(result.current.isExchangeRateReady).toBe(true)
  // Multiplies by the target's rate and divides by the base's: 100 * 3 / 2 = 150.
  expect(exchange(100, 'EUR USD')).toBe(150)
  expect(exchange(1, 'USD XAU')).toBe(0.33)
  // One third is rounded to two decimals as an amount, but to five as an exchange rate.
  expect(exchange(1, 'USD XAU', true)).toBe(0.33333)
  expect(exchange(1, 'USD ABC')).toBe(-1)
})

test('renders again only when the shown data has changed', async () => {
  const result = await open()
  const { realm } = result.current
  // Stored before the counter is cleared, so the render it causes isn't counted.
  await act(() => storeExchangeRates(realm, new Map([['EUR', 2]])))
  onRender.mockClear()

  // The same rates again: storeExchangeRates returns before it writes.
  await act(() => storeExchangeRates(realm, new Map([['EUR', 2]])))
  // A write to another collection, which the hook's result doesn't depend on.
  await act(() =>
    realm.write(() =>
      realm.create(TransactionsCollection, createSampleLocalTransaction('an', 'home')),
    ),
  )
  await act(async () => store.dispatch(setSelectedAccountProfileId('home')))
  expect(onRender).not.toHaveBeenCalled()

  // Old rates are deleted and new ones created in one write, so the hook renders once and not once
  // per record.
  await act(() => storeExchangeRates(realm, new Map([['EUR', 4]])))
  expect(onRender).toHaveBeenCalledTimes(1)
})

test('requests exchange rates on every screen until there are some', async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  const request = jest.mocked(client.request).mockRejectedValue(new Error('offline'))
  const { result } = await renderHook(
    () => {
      useUpdateExchangeRates()
      return useRealm()
    },
    { wrapper: Providers },
  )
  await waitFor(() => expect(result.current).not.toBeNull())
  const realm = result.current
  const getCodes = () => realm.all(ExchangeRateCollection).map(({ code }) => code)
  // Makes sure the device has no rates, whatever it held before.
  await act(() => storeExchangeRates(realm, new Map()))
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2))

  // The second argument of the latest addListener call is the hook's own listener. Calling it does
  // what a navigation event would do.
  const comeToFront = jest.mocked(navigationRef.addListener).mock.lastCall?.[1] as () => void
  // The currency with the value 0 must not be stored, so only USD is expected below.
  request.mockResolvedValue({
    getCurrencies: [
      { code: 'USD', value: 1 },
      { code: 'OLD', value: 0 },
    ],
  })
  await act(async () => comeToFront())
  await waitFor(() => expect(getCodes()).toEqual(['USD']))
  await act(async () => comeToFront())
  // Two failed requests and the successful one make 3. Now that there are rates, the second event
  // sent nothing.
  expect(request).toHaveBeenCalledTimes(3)
})
