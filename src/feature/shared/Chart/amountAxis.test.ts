import { axisTop, SECTIONS } from './amountAxis'

test.each([
  [1, 1],
  [95, 100],
  [999, 1000],
  [1_234_567, 1_500_000],
  [2_450_000_000, 2_500_000_000],
  [2_500_000.01, 3_000_000],
])('an axis for up to %d ends at %d, with round figures at its sections', (maxValue, top) => {
  expect(axisTop(maxValue)).toBe(top)
  // Two digits at most: nothing is lost when a label is written with one decimal.
  expect(Number((top / SECTIONS).toPrecision(1))).toBe(top / SECTIONS)
})
