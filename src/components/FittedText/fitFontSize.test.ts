/*
 * Checks that the longest amount sets the shared font size, whatever the order, and that amounts
 * wrap at the smallest size.
 */
import { FONTS } from '@/core/constants/fonts'
import { allowBreaksBetweenDigitGroups, fitFontSize } from './fitFontSize'

const DEFAULT_SIZE = FONTS.SIZE.h4

test('shrinks all amounts in a row together if the longest one does not fit', () => {
  const sums = ['7,000,000 ₫', '12,500,000,000 ₫']
  expect(fitFontSize(sums, 155, DEFAULT_SIZE).fontSize).toBe(DEFAULT_SIZE)
  // The longer amount is about 7.31 times as wide as its font size, so 110 allows size 15, while
  // 155 allows 21.
  const narrow = fitFontSize(sums, 110, DEFAULT_SIZE)
  expect(narrow.fontSize).toBeLessThan(DEFAULT_SIZE)
  expect(narrow.isTooLong).toBe(false)
  expect(fitFontSize([...sums].reverse(), 110, DEFAULT_SIZE)).toEqual(narrow)
  expect(fitFontSize(sums.slice(0, 1), 110, DEFAULT_SIZE).fontSize).toBe(DEFAULT_SIZE)
})

test('wraps an amount between its digit groups if it would be too small to read', () => {
  expect(fitFontSize(['12,500,000,000 ₫'], 50, DEFAULT_SIZE)).toEqual({
    fontSize: FONTS.SIZE.small,
    isTooLong: true,
  })
  // The comma before "50" gets no break, because three digits must follow.
  expect(allowBreaksBetweenDigitGroups('-1.234.567,50 ₫').split('\u200b')).toEqual([
    '-1.',
    '234.',
    '567,50\u00a0₫',
  ])
})
