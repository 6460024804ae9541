/*
 * Tests the exchange rate screen together with the real store and database. Two profiles are
 * prepared, so that closing the screen, switching the profile and opening it again shows which
 * values last between visits. The first test runs without stored rates, and the second one stores
 * them while the screen is open.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useRealm } from '@/core/database/RealmProvider'
import { setAccountProfiles, setSelectedAccountProfileId } from '@/core/store/slices/accountProfile'
import { setSelectedExchangeCurrencies } from '@/core/store/slices/exchangeRate'
import { store } from '@/core/store/store'
import TranslateService from '@/core/translation/TranslateService'
import { getCurrencyByCode } from '@/core/utils/getCurrencyByCode'
import { storeExchangeRates } from '@/data/exchangeRate/exchangeRates'
import { Providers } from '@/test/Providers'
import { createSampleProfile } from '@/test/samples'
import { ExchangeRateScreen } from './ExchangeRateScreen'

jest.mock('@/core/navigation/navigationRef')

/**
 * Filled during rendering, because the database is reachable only through a hook below the
 * providers. The test can then write rates to the same database that the screen uses.
 */
let realm: ReturnType<typeof useRealm>
function Screen() {
  realm = useRealm()
  return <ExchangeRateScreen />
}

const open = async () => (await render(<Screen />, { wrapper: Providers })).unmount
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

beforeEach(async () => {
  jest.spyOn(console, 'log').mockReturnValue()
  TranslateService.apply('en')
  // The main currency of "home" is EUR although USD comes first, so the tests also show that the
  // type counts and not the position.
  store.dispatch(
    setAccountProfiles([
      createSampleProfile('home', {
        currencies: [
          { code: 'USD', type: 'SUB' },
          { code: 'EUR', type: 'DEFAULT' },
        ],
      }),
      createSampleProfile('trip', { currencies: [{ code: 'JPY', type: 'DEFAULT' }] }),
    ]),
  )
  store.dispatch(setSelectedAccountProfileId('home'))
  store.dispatch(setSelectedExchangeCurrencies(['VND', 'USD'].map(getCurrencyByCode)))
})

test('shows no amount for a currency without an exchange rate', async () => {
  await open()
  expect(screen.getByText('1 EUR = – VND')).toBeOnTheScreen()
})

test('converts an amount while it is typed, and restores it on the next visit', async () => {
  const close = await open()
  await act(() =>
    storeExchangeRates(
      realm,
      new Map([
        ['EUR', 2],
        ['USD', 3],
        ['VND', 50_000],
        ['JPY', 300],
      ]),
    ),
  )
  // The rate is the quotient of the two stored values: 50,000 / 2 = 25,000.
  expect(screen.getByText('1 EUR = 25000 VND')).toBeOnTheScreen()

  await press('Amount: 0')
  for (const key of ['1', '2', 'Decimal point', '5']) await press(key)
  // 12.5 EUR × 25,000 = 312,500 VND, and 12.5 × 3 / 2 = 18.75 USD.
  expect(screen.getByText('₫ 312500')).toBeOnTheScreen()
  expect(screen.getByText('$ 18.75')).toBeOnTheScreen()
  // An unfinished calculation does not change the result yet.
  await press('+')
  await press('1')
  expect(screen.getByText('$ 18.75')).toBeOnTheScreen()
  await press('=')
  // The finished sum is 12.5 + 1 = 13.5, and 13.5 × 1.5 = 20.25.
  expect(screen.getByText('$ 20.25')).toBeOnTheScreen()
  await press('Done')
  await press('Remove VND')
  await close()

  store.dispatch(setSelectedAccountProfileId('trip'))
  await open()
  // The amount 13.5 is still there, but "trip" has no EUR, so its main currency JPY becomes the
  // base: 13.5 × 3 / 300 = 0.135.
  expect(screen.getByText('$ 0.135')).toBeOnTheScreen()
  expect(screen.getByText('1 JPY = 0.01 USD')).toBeOnTheScreen()
  // The removal of VND outlasts closing the screen and changing the profile.
  expect(screen.queryByText(/VND/)).toBeNull()
  // In Vietnamese, "0.135" would be read as 135.
  await act(() => TranslateService.apply('vi'))
  expect(screen.getByText('$ 0,135')).toBeOnTheScreen()
  expect(screen.getByText('1 JPY = 0,01 USD')).toBeOnTheScreen()
})
