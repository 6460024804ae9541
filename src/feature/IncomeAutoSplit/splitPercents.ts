import { sum, toAmount, toHundredths } from '@/core/money/hundredths'
import type { DefaultAutoSplit } from '@/data/jar/useSetDefaultAutoSplitPercentAPI'
import type { EditedJar } from '@/feature/shared/JarSettings/editedJar'

const STEP = 5

/** What one press of minus or plus makes of a jar's percentage. */
export const stepPercent = (percent = 0, direction: 1 | -1) =>
  Math.min(Math.max(percent + direction * STEP, 0), 100)

/** As long as a jar has no percentage, there is no total: 0. */
export function addPercents(jars: readonly EditedJar[]) {
  const percents = jars.map(({ incomeAutoSplitPercent }) => incomeAutoSplitPercent)
  return percents.includes(undefined)
    ? 0
    : toAmount(sum(percents.map((percent = 0) => toHundredths(percent))))
}

/** A jar that the defaults lack is left without a percentage. */
export const withDefault =
  (defaults: readonly DefaultAutoSplit[]) =>
  (jar: EditedJar): EditedJar => ({
    ...jar,
    incomeAutoSplitPercent: defaults.find(({ type }) => type === jar.type)?.percent,
  })
