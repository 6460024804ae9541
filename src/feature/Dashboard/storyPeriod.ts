import { TIME_OBJECT } from '@/core/constants'
import { dateToTimestamp } from '@/core/utils/date'
import type { TimeRange } from '@/data/dashboard/DashboardQueryKeys'

/** In the order of the buttons. */
export const STORY_PERIODS = ['this-month', 'this-week', 'today'] as const

export type StoryPeriodKey = (typeof STORY_PERIODS)[number]

interface StoryPeriod {
  key: StoryPeriodKey
  range: TimeRange
}

/** Returns the period with its dates as of today. They are outdated on the next day. */
export function getStoryPeriod(key: StoryPeriodKey): StoryPeriod {
  const { startDate, endDate } = TIME_OBJECT[key]
  return { key, range: { from: dateToTimestamp(startDate), to: dateToTimestamp(endDate) } }
}
