import { useState } from 'react'
import type { Period } from '@/core/constants'
import { useNewDayListener } from '@/core/platform/useNewDayListener'

/**
 * Copies a period such as "today". Its getters calculate the dates from the current day. `_day` is
 * not used here, but makes the React Compiler run this function again each day.
 */
const readPeriod = (_day: number, period: Period): Period => ({ ...period })

/** Returns a period such as "this week" with its current dates. Updates them at midnight. */
export function useCurrentPeriod(period: Period) {
  const [day, setDay] = useState(0)
  useNewDayListener(() => setDay(day + 1))
  return readPeriod(day, period)
}
