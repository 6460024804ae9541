import { layoutBars, tickStep } from './barLayout'
import { periodTicks } from './periodTicks'

const plot = { left: 10, top: 20, width: 100, height: 50 }

test.each([
  ['half and full height', [2.5, 5], 10, [30, 80], [25, 50], 10],
  [
    'never wider than their slots',
    [5, 5, 5, 5, 5],
    99,
    [14, 34, 54, 74, 94],
    [50, 50, 50, 50, 50],
    12,
  ],
  [
    'what is no amount, or off the scale',
    [Number.NaN, -1, 7],
    3,
    [25.2, 58.5, 91.8],
    [0, 0, 50],
    3,
  ],
])('bars: %s', (_, amounts, widest, x, heights, width) => {
  const bars = layoutBars(amounts, plot, widest)
  bars.forEach((bar, index) => {
    expect(bar.x).toBeCloseTo(x[index] ?? Number.NaN, 0)
    expect(bar.height).toBeCloseTo(heights[index] ?? Number.NaN)
    expect(bar.y + bar.height).toBeCloseTo(plot.top + plot.height)
    expect(bar.width).toBeCloseTo(width)
  })
})

test.each([
  ['weeks', ['9', '10', '11'], 1],
  ['the days of a month', Array(31).fill('31/12'), 10],
  ['nothing', [], 1],
])('ticks that have room: %s', (_, texts, step) => {
  expect(tickStep(texts, 100, 5)).toBe(step)
})

test.each([
  [false, 'vi', '15/3'],
  [false, 'en', '3/15'],
  [true, 'vi', '3/2026'],
])('two years %s in %s: %s', (isTwoYear, language, text) => {
  expect(periodTicks([new Date(2026, 2, 15)], isTwoYear, language)).toEqual([text])
})
