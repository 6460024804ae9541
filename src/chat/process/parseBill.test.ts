/*
 * Checks the amount, note, currency and day of a bill against a fixed Saturday, May 31, so
 * "yesterday" gives May 30 and "thứ 2" the past Monday, May 26.
 */
import { parseBill } from './parseBill'

const SATURDAY = new Date(2025, 4, 31, 23, 50)

test.each([
  ['dinner 300k yesterday', 300_000, 'dinner', 'Fri May 30 2025'],
  ['thứ 2 ăn tối 300k, taxi 50k', 350_000, 'thứ 2 ăn tối 300k, taxi 50k', 'Mon May 26 2025'],
  ['dinner 300k', 300_000, 'dinner', undefined],
])('parses the bill "%s"', (text, amount, description, day) => {
  const { date, ...bill } = parseBill(text, 'VND', SATURDAY)
  expect(bill).toEqual({ amount, description, currency: 'VND' })
  expect(date && new Date(date).toDateString()).toBe(day)
})
