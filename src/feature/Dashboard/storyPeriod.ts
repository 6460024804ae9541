import { TIME_OBJECT } from '@/core/constants'
import { dateToTimestamp } from '@/core/utils/date'
import type { TimeRange } from '@/data/dashboard/DashboardQueryKeys'

/** In the order in which they can be chosen. */
export const STORY_PERIODS = ['this-month', 'this-week', 'today'] as const

export type StoryPeriodKey = (typeof STORY_PERIODS)[number]

interface StoryPeriod {
  key: StoryPeriodKey
  range: TimeRange
}

/** As it is on this day: read it again on the next one. */
export function presentPeriod(key: StoryPeriodKey): StoryPeriod {
  const { startDate, endDate } = TIME_OBJECT[key]
  return { key, range: { from: dateToTimestamp(startDate), to: dateToTimestamp(endDate) } }
}
