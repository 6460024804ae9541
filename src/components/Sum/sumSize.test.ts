/*
 * Checks the shared font size of amounts and their line breaks, using widths estimated from the
 * characters.
 */
import { FONTS } from '@/core/constants/fonts'
import { betweenGroups, sumSize } from './sumSize'

const USUAL = FONTS.SIZE.h4

test('sums in a row are written as usual while the longest has room, and smaller together when it has not', () => {
  // The longer sum is about 7.3 times its font size wide, so a room of 110 allows size 15. The
  // shorter alone could have 22.
  const sums = ['7,000,000 ₫', '12,500,000,000 ₫']
  expect(sumSize(sums, 155, USUAL).fontSize).toBe(USUAL)
  const narrow = sumSize(sums, 110, USUAL)
  expect(narrow.fontSize).toBeLessThan(USUAL)
  expect(narrow.isTooLong).toBe(false)
  expect(sumSize([...sums].reverse(), 110, USUAL)).toEqual(narrow)
  expect(sumSize(sums.slice(0, 1), 110, USUAL).fontSize).toBe(USUAL)
})

test('what would have to be too small to read breaks between its groups', () => {
  expect(sumSize(['12,500,000,000 ₫'], 50, USUAL)).toEqual({
    fontSize: FONTS.SIZE.small,
    isTooLong: true,
  })
  expect(betweenGroups('-1.234.567,50 ₫').split('\u200b')).toEqual(['-1.', '234.', '567,50\u00a0₫'])
})
