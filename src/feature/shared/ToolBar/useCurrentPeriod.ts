import { useState } from 'react'
import type { Period } from '@/core/constants'
import { useNewDayListener } from '@/core/platform/useNewDayListener'

/**
 * Reads the dates of a period, whose getters depend on the current day. The unused `_day` makes the
 * React Compiler read them again each day.
 */
const readPeriod = (_day: number, period: Period): Period => ({ ...period })

/** Returns a period such as "this week" with its current dates, which change at midnight. */
export function useCurrentPeriod(period: Period) {
  const [day, setDay] = useState(0)
  useNewDayListener(() => setDay(day + 1))
  return readPeriod(day, period)
}
