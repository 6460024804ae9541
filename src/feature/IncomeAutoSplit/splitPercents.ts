import { sumHundredths, toAmount, toHundredths } from '@/core/money/hundredths'
import type { DefaultAutoSplit } from '@/data/jar/useSetDefaultAutoSplitPercentAPI'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'

const STEP = 5

/** Adds or subtracts one step. The result stays between 0 and 100. */
export const changePercentByStep = (percent = 0, direction: 1 | -1) =>
  Math.min(Math.max(percent + direction * STEP, 0), 100)

/** Returns the total of all percentages, or 0 if any jar has none. */
export function sumPercents(jars: readonly EditedJar[]) {
  const percents = jars.map(({ incomeAutoSplitPercent }) => incomeAutoSplitPercent)
  return percents.includes(undefined)
    ? 0
    : toAmount(sumHundredths(percents.map((percent = 0) => toHundredths(percent))))
}

/**
 * Returns a function that resets a jar to its default percentage, or clears the percentage if there
 * is no default.
 */
export const applyDefaultPercent =
  (defaults: readonly DefaultAutoSplit[]) =>
  (jar: EditedJar): EditedJar => ({
    ...jar,
    incomeAutoSplitPercent: defaults.find(({ type }) => type === jar.type)?.percent,
  })
