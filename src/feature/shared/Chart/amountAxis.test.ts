import { AXIS_SECTION_COUNT, getAxisMax } from './amountAxis'

test.each([
  [1, 1],
  [95, 100],
  [999, 1000],
  [1_234_567, 1_500_000],
  [2_450_000_000, 2_500_000_000],
  [2_500_000.01, 3_000_000],
])(
  'ends the axis for amounts up to %d at %d and divides it into round amounts',
  (maxValue, expectedTop) => {
    expect(getAxisMax(maxValue)).toBe(expectedTop)
    // Each section has a single significant digit, so one decimal is enough for its label.
    expect(Number((expectedTop / AXIS_SECTION_COUNT).toPrecision(1))).toBe(
      expectedTop / AXIS_SECTION_COUNT,
    )
  },
)
