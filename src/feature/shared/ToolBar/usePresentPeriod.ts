import { useState } from 'react'
import type { Period } from '@/core/constants'
import { useNewDay } from '@/core/platform/useNewDay'

/** The bounds of a period are worked out when they are read: asked for another day, they are read anew. */
const readOn = (_day: number, period: Period): Period => ({ ...period })

/** A period as it is today, such as "this week", which moves on while the screen stays open. */
export function usePresentPeriod(period: Period) {
  const [day, setDay] = useState(0)
  useNewDay(() => setDay(day + 1))
  return readOn(day, period)
}
