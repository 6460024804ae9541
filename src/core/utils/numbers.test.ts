/*
 * Pins down how amounts are rounded, truncated and split, mostly with edge cases.
 */
import { floating, getThousandAndDecimal, parseFloatJS } from './numbers'

// 1.005 and 2.675 are stored slightly too small in binary, so they round down. 0.125 is exact, and
// its tie rounds away from zero.
it.each([
  [1.005, 1],
  [2.675, 2.67],
  [0.125, 0.13],
  [-0.125, -0.13],
  ['3.14159', 3.14],
])('rounds %s to %d', (value, rounded) => {
  expect(parseFloatJS(value)).toBe(rounded)
})

it.each([
  [12.3456, 2, 12.34],
  [-1.999, 1, -1.9],
  [7, 2, 7],
  [1.5e-7, 2, 1.5e-7],
])('truncates %d to %i decimals', (value, decimals, cut) => {
  expect(floating(value, decimals)).toBe(cut)
})

it('splits an amount at its decimal mark', () => {
  expect(getThousandAndDecimal(1234.5)).toEqual({ thousand: '1234', decimal: ',5' })
  expect(getThousandAndDecimal(1000)).toEqual({ thousand: '1000', decimal: '' })
})
