/*
 * Checks the chart's bar geometry and its label texts with worked numbers. The plot's base line
 * lies at y = 70.
 */
import { calculateBarPositions, getLabelInterval } from './barLayout'
import { formatPeriodTicks } from './formatPeriodTicks'

const plot = { left: 10, top: 20, width: 100, height: 50 }

// In the first case each slot is 100 / 2 = 50 wide, so the first bar starts at 10 + 25 - 5 = 30.
// Five bars get slots of 20 and are narrowed to 60% of that, 12.
test.each([
  ['at half and full height', [2.5, 5], 10, [30, 80], [25, 50], 10],
  [
    'no wider than their slots',
    [5, 5, 5, 5, 5],
    99,
    [14, 34, 54, 74, 94],
    [50, 50, 50, 50, 50],
    12,
  ],
  [
    'invalid, negative and too large amounts',
    [Number.NaN, -1, 7],
    3,
    [25.2, 58.5, 91.8],
    [0, 0, 50],
    3,
  ],
])('lays out bars: %s', (_, amounts, widest, x, heights, width) => {
  const bars = calculateBarPositions(amounts, plot, widest)
  bars.forEach((bar, index) => {
    expect(bar.x).toBeCloseTo(x[index] ?? Number.NaN, 0)
    expect(bar.height).toBeCloseTo(heights[index] ?? Number.NaN)
    expect(bar.y + bar.height).toBeCloseTo(plot.top + plot.height)
    expect(bar.width).toBeCloseTo(width)
  })
})

// 31 labels of five characters need (5 + 1) * 5 * 31 = 930, and 930 / 100 rounds up to 10.
test.each([
  ['week numbers', ['9', '10', '11'], 1],
  ['every day of a month', Array(31).fill('31/12'), 10],
  ['no labels', [], 1],
])('skips labels that do not fit: %s', (_, texts, step) => {
  expect(getLabelInterval(texts, 100, 5)).toBe(step)
})

// Month 2 is March, because `Date` counts months from 0.
test.each([
  [false, 'vi', '15/3'],
  [false, 'en', '3/15'],
  [true, 'vi', '3/2026'],
])('formats a month (two years: %s) in %s as %s', (isTwoYear, language, text) => {
  expect(formatPeriodTicks([new Date(2026, 2, 15)], isTwoYear, language)).toEqual([text])
})
