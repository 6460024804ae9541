/*
 * Checks the order of a profile's currencies and which one is marked as main, for device and
 * server profiles, by comparing short strings.
 */
import type { AccountProfileCurrency } from '@/core/types/accountProfile'
import { currenciesOnDevice, currenciesOnServer } from './mainCurrency'

/** "JPY* USD": the star marks the main one. */
const write = (currencies: AccountProfileCurrency[]) =>
  currencies.map(({ code, type }) => (type === 'DEFAULT' ? `${code}*` : code)).join(' ')

// VND is a popular currency and keeps its place. CHF is not, so it is added in front.
test.each([
  ['VND', 'USD VND* EUR'],
  ['CHF', 'CHF* USD VND EUR'],
])('a profile of the device with the main currency %s', (code, expected) => {
  expect(write(currenciesOnDevice(code))).toBe(expected)
})

// The new main currency moves to the front without appearing twice.
test.each([
  ['GBP', 'GBP* USD EUR'],
  ['EUR', 'EUR* USD GBP'],
  ['JPY', 'JPY* USD EUR GBP'],
])('a profile of the server that had USD, EUR* and GBP, with %s', (code, expected) => {
  const present: AccountProfileCurrency[] = [
    { code: 'USD', type: 'SUB' },
    { code: 'EUR', type: 'DEFAULT' },
    { code: 'GBP', type: 'SUB' },
  ]
  expect(write(currenciesOnServer(code, present))).toBe(expected)
})
