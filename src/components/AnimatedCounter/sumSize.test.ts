import { FONTS } from '@/core/constants/fonts'
import { sumSize } from './sumSize'

test('sums in a row are written as usual while the longest has room, and smaller together when it has not', () => {
  const sums = ['7,000,000 ₫', '12,500,000,000 ₫']
  expect(sumSize(sums, 155)).toBe(FONTS.SIZE.h4)
  const narrow = sumSize(sums, 110)
  expect(narrow).toBeLessThan(FONTS.SIZE.h4)
  expect(sumSize([...sums].reverse(), 110)).toBe(narrow)
  expect(sumSize(sums.slice(0, 1), 110)).toBe(FONTS.SIZE.h4)
})
