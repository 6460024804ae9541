/*
 * Checks the limits of a step, the total, and what happens when a percentage or a default is
 * missing.
 */
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'
import { applyDefaultPercent, changePercentByStep, sumPercents } from './splitPercents'

/**
 * Each jar has the type 'play', so the default for 'give' below matches none.
 */
const jar = (incomeAutoSplitPercent?: number): EditedJar => ({
  _id: 'play',
  type: 'play',
  amount: 0,
  currency: 'VND',
  lowBudgetThreshold: { amount: 0, isReminded: false },
  incomeAutoSplitPercent,
})

// A step is 5: 98 would become 103 and 3 would become -2, so both are cut to the limit. A missing
// percentage counts as 0.
test.each([
  [50, 1, 55],
  [98, 1, 100],
  [3, -1, 0],
  [undefined, 1, 5],
] as const)('changes %s by a step in direction %s to %s', (percent, direction, expected) => {
  expect(changePercentByStep(percent, direction)).toBe(expected)
})

test('adds thirds up to 100, and returns no total while a jar has no percentage', () => {
  expect(sumPercents([33.3, 33.3, 33.4].map(jar))).toBe(100)
  expect(sumPercents([jar(100), jar()])).toBe(0)
  expect(
    applyDefaultPercent([{ type: 'give', percent: 5 }])(jar(10)).incomeAutoSplitPercent,
  ).toBeUndefined()
})
