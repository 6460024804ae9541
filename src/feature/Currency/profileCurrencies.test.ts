/*
 * Checks which currencies a profile holds after its main currency changes, and in what order. The
 * lists are written as short strings, so one comparison covers codes, order and the main mark.
 */
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { listMainAndPopularCurrencies, replaceMainCurrency } from './profileCurrencies'

/** Formats currencies as "JPY* USD". The star marks the main currency. */
const formatCurrencies = (currencies: AccountProfileCurrency[]) =>
  currencies.map(({ code, type }) => (type === 'DEFAULT' ? `${code}*` : code)).join(' ')

// VND is already among the popular currencies and is marked in place, while CHF is put before
// them.
test.each([
  ['VND', 'USD VND* EUR'],
  ['CHF', 'CHF* USD VND EUR'],
])('lists the currencies of a local profile after %s becomes the main one', (code, expected) => {
  expect(formatCurrencies(listMainAndPopularCurrencies(code))).toBe(expected)
})

// With JPY, the former main currency EUR stays in the list but loses its star.
test.each([
  ['GBP', 'GBP* USD EUR'],
  ['EUR', 'EUR* USD GBP'],
  ['JPY', 'JPY* USD EUR GBP'],
])(
  'lists the currencies of a server profile with USD, EUR* and GBP after %s becomes the main one',
  (code, expected) => {
    const present: AccountProfileCurrency[] = [
      { code: 'USD', type: 'SUB' },
      { code: 'EUR', type: 'DEFAULT' },
      { code: 'GBP', type: 'SUB' },
    ]
    expect(formatCurrencies(replaceMainCurrency(code, present))).toBe(expected)
  },
)
